<?xml version="1.0" encoding="UTF-8"?>
<tileset version="1.10" tiledversion="1.10.2" name="ground" tilewidth="16" tileheight="16" tilecount="273" columns="0" objectalignment="bottomleft">
 <grid orientation="orthogonal" width="1" height="1"/>
 <tile id="0" type="ground/grass" x="0" y="0" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="1" type="ground/grass_tuft" x="16" y="0" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="2" type="ground/grass_blade" x="32" y="0" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="3" type="ground/grass_flowers" x="48" y="0" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="4" type="ground/water_0" x="64" y="0" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
  <animation>
   <frame tileid="4" duration="333"/>
   <frame tileid="5" duration="333"/>
   <frame tileid="6" duration="333"/>
   <frame tileid="7" duration="333"/>
  </animation>
 </tile>
 <tile id="5" type="ground/water_1" x="80" y="0" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
  <animation>
   <frame tileid="5" duration="333"/>
   <frame tileid="6" duration="333"/>
   <frame tileid="7" duration="333"/>
   <frame tileid="4" duration="333"/>
  </animation>
 </tile>
 <tile id="6" type="ground/water_2" x="96" y="0" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
  <animation>
   <frame tileid="6" duration="333"/>
   <frame tileid="7" duration="333"/>
   <frame tileid="4" duration="333"/>
   <frame tileid="5" duration="333"/>
  </animation>
 </tile>
 <tile id="7" type="ground/water_3" x="112" y="0" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
  <animation>
   <frame tileid="7" duration="333"/>
   <frame tileid="4" duration="333"/>
   <frame tileid="5" duration="333"/>
   <frame tileid="6" duration="333"/>
  </animation>
 </tile>
 <tile id="8" type="ground/paving" x="0" y="16" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="9" type="ground/floor_wood" x="16" y="16" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="10" type="ground/tatami" x="32" y="16" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="11" type="ground/tatami_cloth" x="48" y="16" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="12" type="ground/tatami_joint" x="64" y="16" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="13" type="ground/sand_ripple" x="80" y="16" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="14" type="ground/sand_shell" x="96" y="16" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="15" type="ground/path_pebbles" x="112" y="16" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="16" type="ground/floor_tiles" x="0" y="32" width="16" height="16">
  <image source="../../Sprites/ground.png" width="128" height="48"/>
 </tile>
 <tile id="17" type="ground_edges/sand_0" x="0" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="18" type="ground_edges/sand_1" x="16" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="19" type="ground_edges/sand_2" x="32" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="20" type="ground_edges/sand_3" x="48" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="21" type="ground_edges/sand_4" x="64" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="22" type="ground_edges/sand_5" x="80" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="23" type="ground_edges/sand_6" x="96" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="24" type="ground_edges/sand_7" x="112" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="25" type="ground_edges/sand_8" x="128" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="26" type="ground_edges/sand_9" x="144" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="27" type="ground_edges/sand_10" x="160" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="28" type="ground_edges/sand_11" x="176" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="29" type="ground_edges/sand_12" x="192" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="30" type="ground_edges/sand_13" x="208" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="31" type="ground_edges/sand_14" x="224" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="32" type="ground_edges/sand_15" x="240" y="0" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="33" type="ground_edges/grass_0" x="0" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="34" type="ground_edges/grass_1" x="16" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="35" type="ground_edges/grass_2" x="32" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="36" type="ground_edges/grass_3" x="48" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="37" type="ground_edges/grass_4" x="64" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="38" type="ground_edges/grass_5" x="80" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="39" type="ground_edges/grass_6" x="96" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="40" type="ground_edges/grass_7" x="112" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="41" type="ground_edges/grass_8" x="128" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="42" type="ground_edges/grass_9" x="144" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="43" type="ground_edges/grass_10" x="160" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="44" type="ground_edges/grass_11" x="176" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="45" type="ground_edges/grass_12" x="192" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="46" type="ground_edges/grass_13" x="208" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="47" type="ground_edges/grass_14" x="224" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="48" type="ground_edges/grass_15" x="240" y="16" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="49" type="ground_edges/path_0" x="0" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="50" type="ground_edges/path_1" x="16" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="51" type="ground_edges/path_2" x="32" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="52" type="ground_edges/path_3" x="48" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="53" type="ground_edges/path_4" x="64" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="54" type="ground_edges/path_5" x="80" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="55" type="ground_edges/path_6" x="96" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="56" type="ground_edges/path_7" x="112" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="57" type="ground_edges/path_8" x="128" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="58" type="ground_edges/path_9" x="144" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="59" type="ground_edges/path_10" x="160" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="60" type="ground_edges/path_11" x="176" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="61" type="ground_edges/path_12" x="192" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="62" type="ground_edges/path_13" x="208" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="63" type="ground_edges/path_14" x="224" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="64" type="ground_edges/path_15" x="240" y="32" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="65" type="ground_edges/paving_0" x="0" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="66" type="ground_edges/paving_1" x="16" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="67" type="ground_edges/paving_2" x="32" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="68" type="ground_edges/paving_3" x="48" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="69" type="ground_edges/paving_4" x="64" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="70" type="ground_edges/paving_5" x="80" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="71" type="ground_edges/paving_6" x="96" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="72" type="ground_edges/paving_7" x="112" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="73" type="ground_edges/paving_8" x="128" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="74" type="ground_edges/paving_9" x="144" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="75" type="ground_edges/paving_10" x="160" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="76" type="ground_edges/paving_11" x="176" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="77" type="ground_edges/paving_12" x="192" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="78" type="ground_edges/paving_13" x="208" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="79" type="ground_edges/paving_14" x="224" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="80" type="ground_edges/paving_15" x="240" y="48" width="16" height="16">
  <image source="../../Sprites/ground_edges.png" width="256" height="64"/>
 </tile>
 <tile id="81" type="ground_places/pond_0" x="0" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="81" duration="333"/>
   <frame tileid="82" duration="333"/>
   <frame tileid="83" duration="333"/>
   <frame tileid="84" duration="333"/>
  </animation>
 </tile>
 <tile id="82" type="ground_places/pond_1" x="16" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="82" duration="333"/>
   <frame tileid="83" duration="333"/>
   <frame tileid="84" duration="333"/>
   <frame tileid="81" duration="333"/>
  </animation>
 </tile>
 <tile id="83" type="ground_places/pond_2" x="32" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="83" duration="333"/>
   <frame tileid="84" duration="333"/>
   <frame tileid="81" duration="333"/>
   <frame tileid="82" duration="333"/>
  </animation>
 </tile>
 <tile id="84" type="ground_places/pond_3" x="48" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="84" duration="333"/>
   <frame tileid="81" duration="333"/>
   <frame tileid="82" duration="333"/>
   <frame tileid="83" duration="333"/>
  </animation>
 </tile>
 <tile id="85" type="ground_places/canal_0" x="64" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="85" duration="333"/>
   <frame tileid="86" duration="333"/>
   <frame tileid="87" duration="333"/>
   <frame tileid="88" duration="333"/>
  </animation>
 </tile>
 <tile id="86" type="ground_places/canal_1" x="80" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="86" duration="333"/>
   <frame tileid="87" duration="333"/>
   <frame tileid="88" duration="333"/>
   <frame tileid="85" duration="333"/>
  </animation>
 </tile>
 <tile id="87" type="ground_places/canal_2" x="96" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="87" duration="333"/>
   <frame tileid="88" duration="333"/>
   <frame tileid="85" duration="333"/>
   <frame tileid="86" duration="333"/>
  </animation>
 </tile>
 <tile id="88" type="ground_places/canal_3" x="112" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="88" duration="333"/>
   <frame tileid="85" duration="333"/>
   <frame tileid="86" duration="333"/>
   <frame tileid="87" duration="333"/>
  </animation>
 </tile>
 <tile id="89" type="ground_places/waterfall_0" x="0" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="89" duration="166"/>
   <frame tileid="90" duration="166"/>
   <frame tileid="91" duration="166"/>
   <frame tileid="92" duration="166"/>
  </animation>
 </tile>
 <tile id="90" type="ground_places/waterfall_1" x="16" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="90" duration="166"/>
   <frame tileid="91" duration="166"/>
   <frame tileid="92" duration="166"/>
   <frame tileid="89" duration="166"/>
  </animation>
 </tile>
 <tile id="91" type="ground_places/waterfall_2" x="32" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="91" duration="166"/>
   <frame tileid="92" duration="166"/>
   <frame tileid="89" duration="166"/>
   <frame tileid="90" duration="166"/>
  </animation>
 </tile>
 <tile id="92" type="ground_places/waterfall_3" x="48" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="92" duration="166"/>
   <frame tileid="89" duration="166"/>
   <frame tileid="90" duration="166"/>
   <frame tileid="91" duration="166"/>
  </animation>
 </tile>
 <tile id="93" type="ground_places/grass_wind_0" x="64" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="93" duration="333"/>
   <frame tileid="94" duration="333"/>
   <frame tileid="95" duration="333"/>
   <frame tileid="96" duration="333"/>
  </animation>
 </tile>
 <tile id="94" type="ground_places/grass_wind_1" x="80" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="94" duration="333"/>
   <frame tileid="95" duration="333"/>
   <frame tileid="96" duration="333"/>
   <frame tileid="93" duration="333"/>
  </animation>
 </tile>
 <tile id="95" type="ground_places/grass_wind_2" x="96" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="95" duration="333"/>
   <frame tileid="96" duration="333"/>
   <frame tileid="93" duration="333"/>
   <frame tileid="94" duration="333"/>
  </animation>
 </tile>
 <tile id="96" type="ground_places/grass_wind_3" x="112" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
  <animation>
   <frame tileid="96" duration="333"/>
   <frame tileid="93" duration="333"/>
   <frame tileid="94" duration="333"/>
   <frame tileid="95" duration="333"/>
  </animation>
 </tile>
 <tile id="97" type="ground_places/seedlings" x="0" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="98" type="ground_places/young_rice" x="16" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="99" type="ground_places/mud_prints" x="32" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="100" type="ground_places/road_line" x="48" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="101" type="ground_places/road_line_down" x="64" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="102" type="ground_places/crossing" x="80" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="103" type="ground_places/crossing_down" x="96" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="104" type="ground_places/arcade_floor" x="112" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="105" type="ground_places/arcade_floor_star" x="0" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="106" type="ground_places/floor_dark_wood" x="16" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="107" type="ground_places/floor_dark_wood_joint" x="32" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="108" type="ground_places/kitchen_floor" x="48" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="109" type="ground_places/earth_floor" x="64" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="110" type="ground_places/earth_floor_mark" x="80" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="111" type="ground_places/brick_floor" x="96" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="112" type="ground_places/black_roof" x="112" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places.png" width="128" height="64"/>
 </tile>
 <tile id="113" type="ground_places_edges/bank_0" x="0" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="114" type="ground_places_edges/bank_1" x="16" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="115" type="ground_places_edges/bank_2" x="32" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="116" type="ground_places_edges/bank_3" x="48" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="117" type="ground_places_edges/bank_4" x="64" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="118" type="ground_places_edges/bank_5" x="80" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="119" type="ground_places_edges/bank_6" x="96" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="120" type="ground_places_edges/bank_7" x="112" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="121" type="ground_places_edges/bank_8" x="128" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="122" type="ground_places_edges/bank_9" x="144" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="123" type="ground_places_edges/bank_10" x="160" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="124" type="ground_places_edges/bank_11" x="176" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="125" type="ground_places_edges/bank_12" x="192" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="126" type="ground_places_edges/bank_13" x="208" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="127" type="ground_places_edges/bank_14" x="224" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="128" type="ground_places_edges/bank_15" x="240" y="0" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="129" type="ground_places_edges/quay_0" x="0" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="130" type="ground_places_edges/quay_1" x="16" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="131" type="ground_places_edges/quay_2" x="32" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="132" type="ground_places_edges/quay_3" x="48" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="133" type="ground_places_edges/quay_4" x="64" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="134" type="ground_places_edges/quay_5" x="80" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="135" type="ground_places_edges/quay_6" x="96" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="136" type="ground_places_edges/quay_7" x="112" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="137" type="ground_places_edges/quay_8" x="128" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="138" type="ground_places_edges/quay_9" x="144" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="139" type="ground_places_edges/quay_10" x="160" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="140" type="ground_places_edges/quay_11" x="176" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="141" type="ground_places_edges/quay_12" x="192" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="142" type="ground_places_edges/quay_13" x="208" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="143" type="ground_places_edges/quay_14" x="224" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="144" type="ground_places_edges/quay_15" x="240" y="16" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="145" type="ground_places_edges/mud_0" x="0" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="146" type="ground_places_edges/mud_1" x="16" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="147" type="ground_places_edges/mud_2" x="32" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="148" type="ground_places_edges/mud_3" x="48" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="149" type="ground_places_edges/mud_4" x="64" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="150" type="ground_places_edges/mud_5" x="80" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="151" type="ground_places_edges/mud_6" x="96" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="152" type="ground_places_edges/mud_7" x="112" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="153" type="ground_places_edges/mud_8" x="128" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="154" type="ground_places_edges/mud_9" x="144" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="155" type="ground_places_edges/mud_10" x="160" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="156" type="ground_places_edges/mud_11" x="176" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="157" type="ground_places_edges/mud_12" x="192" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="158" type="ground_places_edges/mud_13" x="208" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="159" type="ground_places_edges/mud_14" x="224" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="160" type="ground_places_edges/mud_15" x="240" y="32" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="161" type="ground_places_edges/paddy_0" x="0" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="162" type="ground_places_edges/paddy_1" x="16" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="163" type="ground_places_edges/paddy_2" x="32" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="164" type="ground_places_edges/paddy_3" x="48" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="165" type="ground_places_edges/paddy_4" x="64" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="166" type="ground_places_edges/paddy_5" x="80" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="167" type="ground_places_edges/paddy_6" x="96" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="168" type="ground_places_edges/paddy_7" x="112" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="169" type="ground_places_edges/paddy_8" x="128" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="170" type="ground_places_edges/paddy_9" x="144" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="171" type="ground_places_edges/paddy_10" x="160" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="172" type="ground_places_edges/paddy_11" x="176" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="173" type="ground_places_edges/paddy_12" x="192" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="174" type="ground_places_edges/paddy_13" x="208" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="175" type="ground_places_edges/paddy_14" x="224" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="176" type="ground_places_edges/paddy_15" x="240" y="48" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="177" type="ground_places_edges/ripe_rice_0" x="0" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="178" type="ground_places_edges/ripe_rice_1" x="16" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="179" type="ground_places_edges/ripe_rice_2" x="32" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="180" type="ground_places_edges/ripe_rice_3" x="48" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="181" type="ground_places_edges/ripe_rice_4" x="64" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="182" type="ground_places_edges/ripe_rice_5" x="80" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="183" type="ground_places_edges/ripe_rice_6" x="96" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="184" type="ground_places_edges/ripe_rice_7" x="112" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="185" type="ground_places_edges/ripe_rice_8" x="128" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="186" type="ground_places_edges/ripe_rice_9" x="144" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="187" type="ground_places_edges/ripe_rice_10" x="160" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="188" type="ground_places_edges/ripe_rice_11" x="176" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="189" type="ground_places_edges/ripe_rice_12" x="192" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="190" type="ground_places_edges/ripe_rice_13" x="208" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="191" type="ground_places_edges/ripe_rice_14" x="224" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="192" type="ground_places_edges/ripe_rice_15" x="240" y="64" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="193" type="ground_places_edges/gravel_0" x="0" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="194" type="ground_places_edges/gravel_1" x="16" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="195" type="ground_places_edges/gravel_2" x="32" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="196" type="ground_places_edges/gravel_3" x="48" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="197" type="ground_places_edges/gravel_4" x="64" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="198" type="ground_places_edges/gravel_5" x="80" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="199" type="ground_places_edges/gravel_6" x="96" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="200" type="ground_places_edges/gravel_7" x="112" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="201" type="ground_places_edges/gravel_8" x="128" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="202" type="ground_places_edges/gravel_9" x="144" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="203" type="ground_places_edges/gravel_10" x="160" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="204" type="ground_places_edges/gravel_11" x="176" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="205" type="ground_places_edges/gravel_12" x="192" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="206" type="ground_places_edges/gravel_13" x="208" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="207" type="ground_places_edges/gravel_14" x="224" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="208" type="ground_places_edges/gravel_15" x="240" y="80" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="209" type="ground_places_edges/road_0" x="0" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="210" type="ground_places_edges/road_1" x="16" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="211" type="ground_places_edges/road_2" x="32" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="212" type="ground_places_edges/road_3" x="48" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="213" type="ground_places_edges/road_4" x="64" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="214" type="ground_places_edges/road_5" x="80" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="215" type="ground_places_edges/road_6" x="96" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="216" type="ground_places_edges/road_7" x="112" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="217" type="ground_places_edges/road_8" x="128" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="218" type="ground_places_edges/road_9" x="144" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="219" type="ground_places_edges/road_10" x="160" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="220" type="ground_places_edges/road_11" x="176" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="221" type="ground_places_edges/road_12" x="192" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="222" type="ground_places_edges/road_13" x="208" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="223" type="ground_places_edges/road_14" x="224" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="224" type="ground_places_edges/road_15" x="240" y="96" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="225" type="ground_places_edges/void_0" x="0" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="226" type="ground_places_edges/void_1" x="16" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="227" type="ground_places_edges/void_2" x="32" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="228" type="ground_places_edges/void_3" x="48" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="229" type="ground_places_edges/void_4" x="64" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="230" type="ground_places_edges/void_5" x="80" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="231" type="ground_places_edges/void_6" x="96" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="232" type="ground_places_edges/void_7" x="112" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="233" type="ground_places_edges/void_8" x="128" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="234" type="ground_places_edges/void_9" x="144" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="235" type="ground_places_edges/void_10" x="160" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="236" type="ground_places_edges/void_11" x="176" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="237" type="ground_places_edges/void_12" x="192" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="238" type="ground_places_edges/void_13" x="208" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="239" type="ground_places_edges/void_14" x="224" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="240" type="ground_places_edges/void_15" x="240" y="112" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="241" type="ground_places_edges/void_white_0" x="0" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="242" type="ground_places_edges/void_white_1" x="16" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="243" type="ground_places_edges/void_white_2" x="32" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="244" type="ground_places_edges/void_white_3" x="48" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="245" type="ground_places_edges/void_white_4" x="64" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="246" type="ground_places_edges/void_white_5" x="80" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="247" type="ground_places_edges/void_white_6" x="96" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="248" type="ground_places_edges/void_white_7" x="112" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="249" type="ground_places_edges/void_white_8" x="128" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="250" type="ground_places_edges/void_white_9" x="144" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="251" type="ground_places_edges/void_white_10" x="160" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="252" type="ground_places_edges/void_white_11" x="176" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="253" type="ground_places_edges/void_white_12" x="192" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="254" type="ground_places_edges/void_white_13" x="208" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="255" type="ground_places_edges/void_white_14" x="224" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="256" type="ground_places_edges/void_white_15" x="240" y="128" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="257" type="ground_places_edges/star_floor_0" x="0" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="258" type="ground_places_edges/star_floor_1" x="16" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="259" type="ground_places_edges/star_floor_2" x="32" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="260" type="ground_places_edges/star_floor_3" x="48" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="261" type="ground_places_edges/star_floor_4" x="64" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="262" type="ground_places_edges/star_floor_5" x="80" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="263" type="ground_places_edges/star_floor_6" x="96" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="264" type="ground_places_edges/star_floor_7" x="112" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="265" type="ground_places_edges/star_floor_8" x="128" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="266" type="ground_places_edges/star_floor_9" x="144" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="267" type="ground_places_edges/star_floor_10" x="160" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="268" type="ground_places_edges/star_floor_11" x="176" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="269" type="ground_places_edges/star_floor_12" x="192" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="270" type="ground_places_edges/star_floor_13" x="208" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="271" type="ground_places_edges/star_floor_14" x="224" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <tile id="272" type="ground_places_edges/star_floor_15" x="240" y="144" width="16" height="16">
  <image source="../../Sprites/ground_places_edges.png" width="256" height="160"/>
 </tile>
 <wangsets>
  <wangset name="sand" type="corner" tile="32">
   <wangcolor name="sand" color="#ff4040" tile="32" probability="1"/>
   <wangtile tileid="18" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="19" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="20" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="21" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="22" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="23" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="24" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="25" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="26" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="27" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="28" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="29" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="30" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="31" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="32" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="grass" type="corner" tile="48">
   <wangcolor name="grass" color="#ff4040" tile="48" probability="1"/>
   <wangtile tileid="34" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="35" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="36" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="37" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="38" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="39" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="40" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="41" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="42" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="43" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="44" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="45" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="46" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="47" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="48" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="path" type="corner" tile="64">
   <wangcolor name="path" color="#ff4040" tile="64" probability="1"/>
   <wangtile tileid="50" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="51" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="52" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="53" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="54" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="55" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="56" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="57" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="58" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="59" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="60" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="61" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="62" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="63" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="64" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="paving" type="corner" tile="80">
   <wangcolor name="paving" color="#ff4040" tile="80" probability="1"/>
   <wangtile tileid="66" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="67" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="68" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="69" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="70" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="71" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="72" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="73" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="74" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="75" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="76" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="77" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="78" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="79" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="80" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="bank" type="corner" tile="128">
   <wangcolor name="bank" color="#ff4040" tile="128" probability="1"/>
   <wangtile tileid="114" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="115" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="116" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="117" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="118" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="119" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="120" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="121" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="122" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="123" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="124" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="125" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="126" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="127" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="128" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="quay" type="corner" tile="144">
   <wangcolor name="quay" color="#ff4040" tile="144" probability="1"/>
   <wangtile tileid="130" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="131" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="132" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="133" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="134" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="135" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="136" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="137" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="138" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="139" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="140" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="141" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="142" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="143" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="144" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="mud" type="corner" tile="160">
   <wangcolor name="mud" color="#ff4040" tile="160" probability="1"/>
   <wangtile tileid="146" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="147" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="148" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="149" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="150" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="151" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="152" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="153" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="154" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="155" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="156" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="157" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="158" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="159" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="160" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="paddy" type="corner" tile="176">
   <wangcolor name="paddy" color="#ff4040" tile="176" probability="1"/>
   <wangtile tileid="162" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="163" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="164" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="165" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="166" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="167" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="168" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="169" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="170" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="171" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="172" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="173" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="174" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="175" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="176" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="ripe_rice" type="corner" tile="192">
   <wangcolor name="ripe_rice" color="#ff4040" tile="192" probability="1"/>
   <wangtile tileid="178" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="179" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="180" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="181" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="182" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="183" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="184" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="185" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="186" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="187" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="188" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="189" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="190" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="191" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="192" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="gravel" type="corner" tile="208">
   <wangcolor name="gravel" color="#ff4040" tile="208" probability="1"/>
   <wangtile tileid="194" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="195" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="196" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="197" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="198" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="199" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="200" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="201" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="202" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="203" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="204" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="205" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="206" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="207" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="208" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="road" type="corner" tile="224">
   <wangcolor name="road" color="#ff4040" tile="224" probability="1"/>
   <wangtile tileid="210" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="211" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="212" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="213" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="214" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="215" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="216" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="217" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="218" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="219" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="220" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="221" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="222" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="223" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="224" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="void" type="corner" tile="240">
   <wangcolor name="void" color="#ff4040" tile="240" probability="1"/>
   <wangtile tileid="226" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="227" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="228" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="229" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="230" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="231" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="232" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="233" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="234" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="235" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="236" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="237" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="238" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="239" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="240" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="void_white" type="corner" tile="256">
   <wangcolor name="void_white" color="#ff4040" tile="256" probability="1"/>
   <wangtile tileid="242" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="243" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="244" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="245" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="246" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="247" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="248" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="249" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="250" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="251" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="252" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="253" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="254" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="255" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="256" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
  <wangset name="star_floor" type="corner" tile="272">
   <wangcolor name="star_floor" color="#ff4040" tile="272" probability="1"/>
   <wangtile tileid="258" wangid="0,0,0,0,0,0,0,1"/>
   <wangtile tileid="259" wangid="0,1,0,0,0,0,0,0"/>
   <wangtile tileid="260" wangid="0,1,0,0,0,0,0,1"/>
   <wangtile tileid="261" wangid="0,0,0,0,0,1,0,0"/>
   <wangtile tileid="262" wangid="0,0,0,0,0,1,0,1"/>
   <wangtile tileid="263" wangid="0,1,0,0,0,1,0,0"/>
   <wangtile tileid="264" wangid="0,1,0,0,0,1,0,1"/>
   <wangtile tileid="265" wangid="0,0,0,1,0,0,0,0"/>
   <wangtile tileid="266" wangid="0,0,0,1,0,0,0,1"/>
   <wangtile tileid="267" wangid="0,1,0,1,0,0,0,0"/>
   <wangtile tileid="268" wangid="0,1,0,1,0,0,0,1"/>
   <wangtile tileid="269" wangid="0,0,0,1,0,1,0,0"/>
   <wangtile tileid="270" wangid="0,0,0,1,0,1,0,1"/>
   <wangtile tileid="271" wangid="0,1,0,1,0,1,0,0"/>
   <wangtile tileid="272" wangid="0,1,0,1,0,1,0,1"/>
  </wangset>
 </wangsets>
</tileset>
