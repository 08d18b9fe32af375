<?xml version="1.0" encoding="UTF-8"?>
<tileset version="1.10" tiledversion="1.10.2" name="sprites" tilewidth="320" tileheight="260" tilecount="977" columns="0" objectalignment="bottomleft">
 <grid orientation="orthogonal" width="1" height="1"/>
 <tile id="0" type="nature/pine" x="0" y="0" width="56" height="66">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="25" y="60" width="10" height="6"/>
  </objectgroup>
 </tile>
 <tile id="1" type="nature/cherry_tree" x="57" y="0" width="56" height="62">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="23" y="56" width="12" height="6"/>
  </objectgroup>
 </tile>
 <tile id="2" type="nature/maple" x="114" y="0" width="48" height="56">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="50" width="12" height="6"/>
  </objectgroup>
 </tile>
 <tile id="3" type="nature/camphor" x="163" y="0" width="48" height="56">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="50" width="12" height="6"/>
  </objectgroup>
 </tile>
 <tile id="4" type="nature/bush" x="0" y="67" width="30" height="22">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="28" height="8"/>
  </objectgroup>
 </tile>
 <tile id="5" type="nature/camellia" x="31" y="67" width="30" height="22">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="28" height="8"/>
  </objectgroup>
 </tile>
 <tile id="6" type="nature/hydrangea" x="62" y="67" width="30" height="22">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="28" height="8"/>
  </objectgroup>
 </tile>
 <tile id="7" type="nature/rock_large" x="93" y="67" width="18" height="11">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="5" width="18" height="6"/>
  </objectgroup>
 </tile>
 <tile id="8" type="nature/rock_small" x="112" y="67" width="11" height="6">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/nature.png" width="211" height="154"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="2" width="11" height="4"/>
  </objectgroup>
 </tile>
 <tile id="9" type="nature/petals" x="124" y="67" width="32" height="16">
  <image source="../../Sprites/nature.png" width="211" height="154"/>
 </tile>
 <tile id="10" type="nature/cherry_branch" x="0" y="90" width="112" height="64">
  <image source="../../Sprites/nature.png" width="211" height="154"/>
 </tile>
 <tile id="11" type="town/power_pole" x="0" y="0" width="28" height="90">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="12" y="86" width="8" height="4"/>
  </objectgroup>
 </tile>
 <tile id="12" type="town/vending_machine" x="29" y="0" width="18" height="27">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="22" width="18" height="5"/>
  </objectgroup>
 </tile>
 <tile id="13" type="town/stone_lantern" x="48" y="0" width="14" height="23">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="19" width="12" height="4"/>
  </objectgroup>
 </tile>
 <tile id="14" type="town/post_box" x="63" y="0" width="12" height="20">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="12" height="4"/>
  </objectgroup>
 </tile>
 <tile id="15" type="town/paper_lantern" x="76" y="0" width="11" height="16">
  <image source="../../Sprites/town.png" width="195" height="194"/>
 </tile>
 <tile id="16" type="town/lantern_row" x="88" y="0" width="64" height="24">
  <image source="../../Sprites/town.png" width="195" height="194"/>
 </tile>
 <tile id="17" type="town/signpost" x="153" y="0" width="17" height="12">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="8" width="7" height="4"/>
  </objectgroup>
 </tile>
 <tile id="18" type="town/flower_pot" x="171" y="0" width="11" height="11">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="7" width="9" height="4"/>
  </objectgroup>
 </tile>
 <tile id="19" type="town/cat_white" x="183" y="0" width="12" height="10">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
 </tile>
 <tile id="20" type="town/cat_ginger" x="0" y="91" width="12" height="10">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
 </tile>
 <tile id="21" type="town/bench" x="13" y="91" width="26" height="12">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="7" width="26" height="5"/>
  </objectgroup>
 </tile>
 <tile id="22" type="town/boat" x="40" y="91" width="46" height="20">
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="12" width="38" height="8"/>
  </objectgroup>
 </tile>
 <tile id="23" type="town/station_sign" x="87" y="91" width="72" height="40">
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="36" width="56" height="4"/>
  </objectgroup>
 </tile>
 <tile id="24" type="town/sea_wall" x="160" y="91" width="16" height="16">
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="25" type="town/sea_steps" x="0" y="132" width="32" height="20">
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="0" width="32" height="20"/>
  </objectgroup>
 </tile>
 <tile id="26" type="town/bicycle" x="33" y="132" width="30" height="20">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="16" width="26" height="4"/>
  </objectgroup>
 </tile>
 <tile id="27" type="town/crate" x="64" y="132" width="18" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="4" width="18" height="5"/>
  </objectgroup>
 </tile>
 <tile id="28" type="town/pier" x="83" y="132" width="36" height="52">
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="3" y="0" width="30" height="52"/>
  </objectgroup>
 </tile>
 <tile id="29" type="town/shadow_small" x="120" y="132" width="14" height="5">
  <image source="../../Sprites/town.png" width="195" height="194"/>
 </tile>
 <tile id="30" type="town/shadow_medium" x="135" y="132" width="26" height="7">
  <image source="../../Sprites/town.png" width="195" height="194"/>
 </tile>
 <tile id="31" type="town/shadow_large" x="0" y="185" width="46" height="9">
  <image source="../../Sprites/town.png" width="195" height="194"/>
 </tile>
 <tile id="32" type="town/shadow_wall" x="47" y="185" width="16" height="4">
  <image source="../../Sprites/town.png" width="195" height="194"/>
 </tile>
 <tile id="33" type="interior/table" x="0" y="0" width="30" height="15">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="30" height="9"/>
  </objectgroup>
 </tile>
 <tile id="34" type="interior/cushion_red" x="31" y="0" width="18" height="12">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
 </tile>
 <tile id="35" type="interior/cushion_blue" x="50" y="0" width="18" height="12">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
 </tile>
 <tile id="36" type="interior/chest" x="69" y="0" width="32" height="34">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="32" height="8"/>
  </objectgroup>
 </tile>
 <tile id="37" type="interior/bookshelf" x="102" y="0" width="32" height="38">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="30" width="32" height="8"/>
  </objectgroup>
 </tile>
 <tile id="38" type="interior/futon" x="135" y="0" width="30" height="46">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
 </tile>
 <tile id="39" type="interior/shoji" x="166" y="0" width="32" height="32">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="32" height="32"/>
  </objectgroup>
 </tile>
 <tile id="40" type="interior/hanging_scroll" x="0" y="47" width="16" height="34">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
 </tile>
 <tile id="41" type="interior/bonsai" x="17" y="47" width="20" height="16">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="11" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="42" type="interior/television" x="38" y="47" width="24" height="15">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="24" height="5"/>
  </objectgroup>
 </tile>
 <tile id="43" type="interior/lamp" x="63" y="47" width="14" height="14">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="10" width="12" height="4"/>
  </objectgroup>
 </tile>
 <tile id="44" type="interior/wall" x="78" y="47" width="16" height="32">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="32"/>
  </objectgroup>
 </tile>
 <tile id="45" type="interior/wall_post" x="95" y="47" width="16" height="32">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="32"/>
  </objectgroup>
 </tile>
 <tile id="46" type="interior/counter" x="112" y="47" width="48" height="28">
  <image source="../../Sprites/interior.png" width="198" height="81"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="12" width="48" height="16"/>
  </objectgroup>
 </tile>
 <tile id="47" type="buildings/house_silver" x="0" y="0" width="96" height="86">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/buildings.png" width="282" height="258"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="9" y="46" width="78" height="40"/>
  </objectgroup>
 </tile>
 <tile id="48" type="buildings/house_red" x="97" y="0" width="96" height="86">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/buildings.png" width="282" height="258"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="9" y="46" width="78" height="40"/>
  </objectgroup>
 </tile>
 <tile id="49" type="buildings/shop_noren" x="194" y="0" width="88" height="82">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/buildings.png" width="282" height="258"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="42" width="74" height="40"/>
  </objectgroup>
 </tile>
 <tile id="50" type="buildings/shrine" x="0" y="87" width="96" height="88">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/buildings.png" width="282" height="258"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="43" width="80" height="40"/>
   <object id="2" type="solid" x="28" y="83" width="40" height="5"/>
  </objectgroup>
 </tile>
 <tile id="51" type="buildings/station" x="97" y="87" width="120" height="84">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/buildings.png" width="282" height="258"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="44" width="106" height="40"/>
  </objectgroup>
 </tile>
 <tile id="52" type="buildings/torii" x="218" y="87" width="56" height="50">
  <image source="../../Sprites/buildings.png" width="282" height="258"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="45" width="8" height="5"/>
   <object id="2" type="solid" x="40" y="45" width="8" height="5"/>
  </objectgroup>
 </tile>
 <tile id="53" type="buildings/torii_sea" x="0" y="176" width="56" height="82">
  <image source="../../Sprites/buildings.png" width="282" height="258"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="46" width="40" height="6"/>
  </objectgroup>
 </tile>
 <tile id="54" type="building_kit/roof_silver_ridge_left" x="0" y="0" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="55" type="building_kit/roof_silver_ridge" x="16" y="0" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="56" type="building_kit/roof_silver_ridge_right" x="32" y="0" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="57" type="building_kit/roof_silver_slope_left" x="48" y="0" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="58" type="building_kit/roof_silver_slope" x="64" y="0" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="59" type="building_kit/roof_silver_slope_right" x="80" y="0" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="60" type="building_kit/roof_silver_eaves_left" x="96" y="0" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="61" type="building_kit/roof_silver_eaves" x="112" y="0" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="62" type="building_kit/roof_silver_eaves_right" x="0" y="16" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="63" type="building_kit/roof_red_ridge_left" x="16" y="16" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="64" type="building_kit/roof_red_ridge" x="32" y="16" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="65" type="building_kit/roof_red_ridge_right" x="48" y="16" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="66" type="building_kit/roof_red_slope_left" x="64" y="16" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="67" type="building_kit/roof_red_slope" x="80" y="16" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="68" type="building_kit/roof_red_slope_right" x="96" y="16" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="69" type="building_kit/roof_red_eaves_left" x="112" y="16" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="70" type="building_kit/roof_red_eaves" x="0" y="32" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="71" type="building_kit/roof_red_eaves_right" x="16" y="32" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
 </tile>
 <tile id="72" type="building_kit/wall_plaster_top" x="32" y="32" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="73" type="building_kit/wall_plaster" x="48" y="32" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="74" type="building_kit/wall_boards_top" x="64" y="32" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="75" type="building_kit/wall_boards" x="80" y="32" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="76" type="building_kit/wall_post" x="96" y="32" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="77" type="building_kit/wall_window" x="112" y="32" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="78" type="building_kit/wall_window_lit" x="0" y="48" width="16" height="16">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="79" type="building_kit/door_lattice" x="16" y="48" width="16" height="32">
  <image source="../../Sprites/building_kit.png" width="128" height="80"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="32"/>
  </objectgroup>
 </tile>
 <tile id="80" type="airport/pillar" x="0" y="0" width="16" height="63">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="55" width="16" height="8"/>
  </objectgroup>
 </tile>
 <tile id="81" type="airport/baggage_belt_0" x="17" y="0" width="160" height="62">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="6" width="156" height="56"/>
  </objectgroup>
  <animation>
   <frame tileid="81" duration="125"/>
   <frame tileid="82" duration="125"/>
   <frame tileid="83" duration="125"/>
   <frame tileid="84" duration="125"/>
  </animation>
 </tile>
 <tile id="82" type="airport/baggage_belt_1" x="178" y="0" width="160" height="62">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="6" width="156" height="56"/>
  </objectgroup>
  <animation>
   <frame tileid="82" duration="125"/>
   <frame tileid="83" duration="125"/>
   <frame tileid="84" duration="125"/>
   <frame tileid="81" duration="125"/>
  </animation>
 </tile>
 <tile id="83" type="airport/baggage_belt_2" x="0" y="64" width="160" height="62">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="6" width="156" height="56"/>
  </objectgroup>
  <animation>
   <frame tileid="83" duration="125"/>
   <frame tileid="84" duration="125"/>
   <frame tileid="81" duration="125"/>
   <frame tileid="82" duration="125"/>
  </animation>
 </tile>
 <tile id="84" type="airport/baggage_belt_3" x="161" y="64" width="160" height="62">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="6" width="156" height="56"/>
  </objectgroup>
  <animation>
   <frame tileid="84" duration="125"/>
   <frame tileid="81" duration="125"/>
   <frame tileid="82" duration="125"/>
   <frame tileid="83" duration="125"/>
  </animation>
 </tile>
 <tile id="85" type="airport/hall_wall" x="322" y="64" width="16" height="48">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="86" type="airport/glass_wall" x="0" y="127" width="32" height="48">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="32" height="48"/>
  </objectgroup>
 </tile>
 <tile id="87" type="airport/glass_wall_plane" x="33" y="127" width="96" height="48">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="96" height="48"/>
  </objectgroup>
 </tile>
 <tile id="88" type="airport/lift_shut" x="130" y="127" width="36" height="44">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="36" height="44"/>
  </objectgroup>
 </tile>
 <tile id="89" type="airport/lift_half" x="167" y="127" width="36" height="44">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="36" height="44"/>
  </objectgroup>
 </tile>
 <tile id="90" type="airport/lift_open" x="204" y="127" width="36" height="44">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="5" height="44"/>
   <object id="2" type="solid" x="31" y="0" width="5" height="44"/>
   <object id="3" type="solid" x="0" y="0" width="36" height="24"/>
  </objectgroup>
 </tile>
 <tile id="91" type="airport/lift_open_floor_2" x="241" y="127" width="36" height="44">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="5" height="44"/>
   <object id="2" type="solid" x="31" y="0" width="5" height="44"/>
   <object id="3" type="solid" x="0" y="0" width="36" height="24"/>
  </objectgroup>
 </tile>
 <tile id="92" type="airport/lift_shut_floor_2" x="278" y="127" width="36" height="44">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="36" height="44"/>
  </objectgroup>
 </tile>
 <tile id="93" type="airport/glass_door_shut" x="0" y="176" width="48" height="44">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="48" height="44"/>
  </objectgroup>
 </tile>
 <tile id="94" type="airport/glass_door_open" x="49" y="176" width="48" height="44">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="10" height="44"/>
   <object id="2" type="solid" x="38" y="0" width="10" height="44"/>
   <object id="3" type="solid" x="0" y="0" width="48" height="18"/>
  </objectgroup>
 </tile>
 <tile id="95" type="airport/broth_tap" x="98" y="176" width="40" height="44">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="34" width="36" height="10"/>
  </objectgroup>
 </tile>
 <tile id="96" type="airport/info_desk" x="139" y="176" width="64" height="40">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="64" height="24"/>
  </objectgroup>
 </tile>
 <tile id="97" type="airport/ticket_desk" x="204" y="176" width="64" height="40">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="64" height="24"/>
  </objectgroup>
 </tile>
 <tile id="98" type="airport/potted_tree" x="269" y="176" width="30" height="40">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="9" y="35" width="12" height="5"/>
  </objectgroup>
 </tile>
 <tile id="99" type="airport/belt_sign_1" x="300" y="176" width="22" height="34">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="100" type="airport/belt_sign_2" x="323" y="176" width="22" height="34">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="101" type="airport/arrivals_board" x="0" y="221" width="84" height="34">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="102" type="airport/belt_mouth" x="85" y="221" width="40" height="30">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="103" type="airport/welcome_banner" x="126" y="221" width="84" height="24">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="104" type="airport/sign_bags" x="211" y="221" width="40" height="20">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="105" type="airport/sign_bus" x="252" y="221" width="40" height="20">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="106" type="airport/sign_lift" x="293" y="221" width="40" height="20">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="107" type="airport/sign_gates" x="0" y="256" width="40" height="20">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="108" type="airport/sign_toilets" x="41" y="256" width="40" height="20">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="109" type="airport/hall_floor" x="82" y="256" width="16" height="16">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="110" type="airport/hall_floor_shine" x="99" y="256" width="16" height="16">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="111" type="airport/guide_line" x="116" y="256" width="16" height="16">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="112" type="airport/guide_line_down" x="133" y="256" width="16" height="16">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="113" type="airport/guide_dots" x="150" y="256" width="16" height="16">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="114" type="airport/waiting_seats" x="167" y="256" width="39" height="16">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="8" width="39" height="8"/>
  </objectgroup>
 </tile>
 <tile id="115" type="airport/trolley" x="207" y="256" width="23" height="14">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="18" height="5"/>
  </objectgroup>
 </tile>
 <tile id="116" type="airport/barrier_post" x="231" y="256" width="7" height="14">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="7" height="4"/>
  </objectgroup>
 </tile>
 <tile id="117" type="airport/brown_bag" x="239" y="256" width="16" height="13">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="16" height="3"/>
  </objectgroup>
 </tile>
 <tile id="118" type="airport/suitcase_blue" x="256" y="256" width="13" height="12">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="13" height="3"/>
  </objectgroup>
 </tile>
 <tile id="119" type="airport/suitcase_pink" x="270" y="256" width="13" height="12">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="13" height="3"/>
  </objectgroup>
 </tile>
 <tile id="120" type="airport/suitcase_green" x="284" y="256" width="13" height="12">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="13" height="3"/>
  </objectgroup>
 </tile>
 <tile id="121" type="airport/backpack" x="298" y="256" width="12" height="12">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="12" height="3"/>
  </objectgroup>
 </tile>
 <tile id="122" type="airport/card_box" x="311" y="256" width="16" height="11">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="8" width="16" height="3"/>
  </objectgroup>
 </tile>
 <tile id="123" type="airport/lift_button" x="328" y="256" width="6" height="9">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
 </tile>
 <tile id="124" type="airport/guitar_case" x="335" y="256" width="24" height="8">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="5" width="24" height="3"/>
  </objectgroup>
 </tile>
 <tile id="125" type="airport/barrier_tape" x="0" y="277" width="16" height="5">
  <image source="../../Sprites/airport.png" width="359" height="282"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="1" width="16" height="4"/>
  </objectgroup>
 </tile>
 <tile id="126" type="backdrops_places/sky_clouds" x="0" y="0" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="127" type="backdrops_places/kagawa_plain" x="0" y="180" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="128" type="backdrops_places/kagawa_garden_dusk" x="0" y="360" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="129" type="backdrops_places/kagawa_quay_evening" x="0" y="540" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="130" type="backdrops_places/kagawa_stage" x="0" y="720" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="131" type="backdrops_places/okayama_canal" x="0" y="900" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="132" type="backdrops_places/okayama_roof_night" x="0" y="1080" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="133" type="backdrops_places/okayama_keep_room" x="0" y="1260" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="134" type="backdrops_places/strait_bridge" x="0" y="1440" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="135" type="backdrops_places/between_stars" x="0" y="1620" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="136" type="canal_town/paper_shop" x="0" y="0" width="116" height="100">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="54" width="100" height="46"/>
  </objectgroup>
 </tile>
 <tile id="137" type="canal_town/storehouse" x="117" y="0" width="88" height="95">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="49" width="76" height="46"/>
  </objectgroup>
 </tile>
 <tile id="138" type="canal_town/storehouse_small" x="206" y="0" width="68" height="93">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="49" width="58" height="44"/>
  </objectgroup>
 </tile>
 <tile id="139" type="canal_town/willow_0" x="0" y="101" width="64" height="72">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="26" y="66" width="12" height="6"/>
  </objectgroup>
  <animation>
   <frame tileid="139" duration="333"/>
   <frame tileid="140" duration="333"/>
   <frame tileid="141" duration="333"/>
   <frame tileid="142" duration="333"/>
  </animation>
 </tile>
 <tile id="140" type="canal_town/willow_1" x="65" y="101" width="64" height="72">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="26" y="66" width="12" height="6"/>
  </objectgroup>
  <animation>
   <frame tileid="140" duration="333"/>
   <frame tileid="141" duration="333"/>
   <frame tileid="142" duration="333"/>
   <frame tileid="139" duration="333"/>
  </animation>
 </tile>
 <tile id="141" type="canal_town/willow_2" x="130" y="101" width="64" height="72">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="26" y="66" width="12" height="6"/>
  </objectgroup>
  <animation>
   <frame tileid="141" duration="333"/>
   <frame tileid="142" duration="333"/>
   <frame tileid="139" duration="333"/>
   <frame tileid="140" duration="333"/>
  </animation>
 </tile>
 <tile id="142" type="canal_town/willow_3" x="195" y="101" width="64" height="72">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="26" y="66" width="12" height="6"/>
  </objectgroup>
  <animation>
   <frame tileid="142" duration="333"/>
   <frame tileid="139" duration="333"/>
   <frame tileid="140" duration="333"/>
   <frame tileid="141" duration="333"/>
  </animation>
 </tile>
 <tile id="143" type="canal_town/stone_bridge" x="0" y="174" width="112" height="62">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="22" width="112" height="4"/>
   <object id="2" type="deck" x="0" y="26" width="112" height="25"/>
  </objectgroup>
 </tile>
 <tile id="144" type="canal_town/stone_bridge_rail" x="113" y="174" width="112" height="62">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="51" width="112" height="5"/>
  </objectgroup>
 </tile>
 <tile id="145" type="canal_town/kanji_wall" x="0" y="237" width="176" height="56">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="44" width="176" height="12"/>
  </objectgroup>
 </tile>
 <tile id="146" type="canal_town/paper_drying" x="177" y="237" width="70" height="50">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="45" width="68" height="5"/>
  </objectgroup>
 </tile>
 <tile id="147" type="canal_town/shop_wall" x="248" y="237" width="16" height="48">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="148" type="canal_town/shop_wall_post" x="265" y="237" width="16" height="48">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="149" type="canal_town/paper_rolls" x="0" y="294" width="64" height="46">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="36" width="64" height="10"/>
  </objectgroup>
 </tile>
 <tile id="150" type="canal_town/paper_cranes" x="65" y="294" width="14" height="40">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
 </tile>
 <tile id="151" type="canal_town/card_table" x="80" y="294" width="76" height="34">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="76" height="18"/>
  </objectgroup>
 </tile>
 <tile id="152" type="canal_town/canal_steps" x="157" y="294" width="32" height="30">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="4" height="30"/>
   <object id="2" type="solid" x="28" y="0" width="4" height="30"/>
   <object id="3" type="deck" x="4" y="0" width="24" height="30"/>
  </objectgroup>
 </tile>
 <tile id="153" type="canal_town/book_press" x="190" y="294" width="22" height="19">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="13" width="22" height="6"/>
  </objectgroup>
 </tile>
 <tile id="154" type="canal_town/brush_stand" x="213" y="294" width="16" height="15">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="11" width="16" height="4"/>
  </objectgroup>
 </tile>
 <tile id="155" type="canal_town/swan_0" x="230" y="294" width="18" height="12">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
 </tile>
 <tile id="156" type="canal_town/swan_1" x="249" y="294" width="18" height="12">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
 </tile>
 <tile id="157" type="canal_town/chain_post" x="268" y="294" width="6" height="11">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="7" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="158" type="canal_town/paper_stack" x="275" y="294" width="16" height="11">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="159" type="canal_town/flying_page_0" x="292" y="294" width="10" height="7">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
 </tile>
 <tile id="160" type="canal_town/flying_page_1" x="303" y="294" width="10" height="7">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
 </tile>
 <tile id="161" type="canal_town/flying_page_2" x="314" y="294" width="10" height="7">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
 </tile>
 <tile id="162" type="canal_town/ink_stone" x="0" y="341" width="12" height="6">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
 </tile>
 <tile id="163" type="canal_town/chain" x="13" y="341" width="12" height="4">
  <image source="../../Sprites/canal_town.png" width="324" height="347"/>
 </tile>
 <tile id="164" type="castle/black_keep" x="0" y="0" width="200" height="186">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="146" width="180" height="40"/>
  </objectgroup>
 </tile>
 <tile id="165" type="castle/castle_gate" x="201" y="0" width="112" height="92">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="84" width="34" height="8"/>
   <object id="2" type="solid" x="72" y="84" width="34" height="8"/>
  </objectgroup>
 </tile>
 <tile id="166" type="castle/crow_banner" x="0" y="187" width="29" height="64">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="61" width="4" height="3"/>
  </objectgroup>
 </tile>
 <tile id="167" type="castle/ladder_tall" x="30" y="187" width="18" height="60">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
 </tile>
 <tile id="168" type="castle/stairs_up" x="49" y="187" width="44" height="56">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="0" width="5" height="56"/>
   <object id="2" type="solid" x="37" y="0" width="5" height="56"/>
  </objectgroup>
 </tile>
 <tile id="169" type="castle/stairs_down" x="94" y="187" width="44" height="56">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="4" height="56"/>
   <object id="2" type="solid" x="40" y="0" width="4" height="56"/>
   <object id="3" type="solid" x="0" y="0" width="44" height="4"/>
  </objectgroup>
 </tile>
 <tile id="170" type="castle/spear_rack" x="139" y="187" width="56" height="52">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="46" width="56" height="6"/>
  </objectgroup>
 </tile>
 <tile id="171" type="castle/gold_screen" x="196" y="187" width="100" height="50">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="44" width="100" height="6"/>
  </objectgroup>
 </tile>
 <tile id="172" type="castle/keep_wall" x="297" y="187" width="16" height="48">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="173" type="castle/keep_wall_post" x="314" y="187" width="16" height="48">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="174" type="castle/keep_window" x="0" y="252" width="32" height="48">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="32" height="48"/>
  </objectgroup>
 </tile>
 <tile id="175" type="castle/armour_stand" x="33" y="252" width="34" height="45">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="37" width="34" height="8"/>
  </objectgroup>
 </tile>
 <tile id="176" type="castle/bolted_door" x="68" y="252" width="34" height="44">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="34" height="44"/>
  </objectgroup>
 </tile>
 <tile id="177" type="castle/bolted_door_open" x="103" y="252" width="34" height="44">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="10" height="44"/>
   <object id="2" type="solid" x="30" y="0" width="4" height="44"/>
   <object id="3" type="solid" x="0" y="0" width="34" height="10"/>
  </objectgroup>
 </tile>
 <tile id="178" type="castle/stone_wall" x="138" y="252" width="32" height="32">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="32" height="32"/>
  </objectgroup>
 </tile>
 <tile id="179" type="castle/castle_wall" x="171" y="252" width="32" height="28">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="32" height="28"/>
  </objectgroup>
 </tile>
 <tile id="180" type="castle/floor_plate_1" x="204" y="252" width="22" height="24">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
 </tile>
 <tile id="181" type="castle/floor_plate_2" x="227" y="252" width="22" height="24">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
 </tile>
 <tile id="182" type="castle/floor_plate_3" x="250" y="252" width="22" height="24">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
 </tile>
 <tile id="183" type="castle/golden_fish" x="273" y="252" width="19" height="21">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="184" type="castle/war_drum" x="293" y="252" width="25" height="20">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="13" width="24" height="7"/>
  </objectgroup>
 </tile>
 <tile id="185" type="castle/roof_ridge" x="319" y="252" width="16" height="18">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="16" height="12"/>
  </objectgroup>
 </tile>
 <tile id="186" type="castle/crow_0" x="0" y="301" width="13" height="10">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
 </tile>
 <tile id="187" type="castle/crow_1" x="14" y="301" width="13" height="10">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
 </tile>
 <tile id="188" type="castle/crow_feather" x="28" y="301" width="7" height="7">
  <image source="../../Sprites/castle.png" width="335" height="311"/>
 </tile>
 <tile id="189" type="city/arcade_gate" x="0" y="0" width="176" height="92">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="84" width="14" height="8"/>
   <object id="2" type="solid" x="162" y="84" width="14" height="8"/>
  </objectgroup>
 </tile>
 <tile id="190" type="city/square_clock" x="177" y="0" width="26" height="73">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="67" width="16" height="6"/>
  </objectgroup>
 </tile>
 <tile id="191" type="city/shop_bread" x="204" y="0" width="64" height="66">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="64" height="66"/>
  </objectgroup>
 </tile>
 <tile id="192" type="city/shop_books" x="0" y="93" width="64" height="66">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="64" height="66"/>
  </objectgroup>
 </tile>
 <tile id="193" type="city/shop_flowers" x="65" y="93" width="64" height="66">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="64" height="66"/>
  </objectgroup>
 </tile>
 <tile id="194" type="city/shop_fish" x="130" y="93" width="64" height="66">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="64" height="66"/>
  </objectgroup>
 </tile>
 <tile id="195" type="city/shop_clothes" x="195" y="93" width="64" height="66">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="64" height="66"/>
  </objectgroup>
 </tile>
 <tile id="196" type="city/shop_shut" x="260" y="93" width="64" height="66">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="64" height="66"/>
  </objectgroup>
 </tile>
 <tile id="197" type="city/arcade_pillar" x="0" y="160" width="12" height="66">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="12" height="66"/>
  </objectgroup>
 </tile>
 <tile id="198" type="city/street_lamp" x="13" y="160" width="12" height="56">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="51" width="10" height="5"/>
  </objectgroup>
 </tile>
 <tile id="199" type="city/street_lamp_flowers" x="26" y="160" width="17" height="56">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="51" width="10" height="5"/>
  </objectgroup>
 </tile>
 <tile id="200" type="city/bus_shelter" x="44" y="160" width="66" height="48">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="38" width="58" height="10"/>
  </objectgroup>
 </tile>
 <tile id="201" type="city/gallery_wall" x="111" y="160" width="16" height="48">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="202" type="city/bus" x="128" y="160" width="98" height="46">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="28" width="96" height="18"/>
  </objectgroup>
 </tile>
 <tile id="203" type="city/bus_green" x="227" y="160" width="98" height="46">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="28" width="96" height="18"/>
  </objectgroup>
 </tile>
 <tile id="204" type="city/supporters_door" x="0" y="227" width="32" height="46">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="32" height="46"/>
  </objectgroup>
 </tile>
 <tile id="205" type="city/bus_stop" x="33" y="227" width="16" height="40">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="35" width="13" height="5"/>
  </objectgroup>
 </tile>
 <tile id="206" type="city/skin_mirror" x="50" y="227" width="22" height="37">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="32" width="22" height="5"/>
  </objectgroup>
 </tile>
 <tile id="207" type="city/car_blue" x="73" y="227" width="50" height="28">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="48" height="14"/>
  </objectgroup>
 </tile>
 <tile id="208" type="city/car_white" x="124" y="227" width="50" height="28">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="48" height="14"/>
  </objectgroup>
 </tile>
 <tile id="209" type="city/mini_van" x="175" y="227" width="41" height="28">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="39" height="14"/>
  </objectgroup>
 </tile>
 <tile id="210" type="city/taxi" x="217" y="227" width="50" height="28">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="48" height="14"/>
  </objectgroup>
 </tile>
 <tile id="211" type="city/supporter_frame_1" x="268" y="227" width="24" height="28">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="212" type="city/supporter_frame_2" x="293" y="227" width="24" height="28">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="213" type="city/supporter_frame_3" x="0" y="274" width="24" height="28">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="214" type="city/supporter_frame_4" x="25" y="274" width="24" height="28">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="215" type="city/post_arrows" x="50" y="274" width="22" height="23">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="18" width="9" height="5"/>
  </objectgroup>
 </tile>
 <tile id="216" type="city/gacha" x="73" y="274" width="16" height="19">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="14" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="217" type="city/red_carpet" x="90" y="274" width="16" height="16">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="218" type="city/red_carpet_edge" x="107" y="274" width="16" height="16">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="219" type="city/arcade_lamp" x="124" y="274" width="22" height="14">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="220" type="city/pennants" x="147" y="274" width="64" height="14">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="221" type="city/shop_sign" x="212" y="274" width="14" height="14">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="14" height="4"/>
  </objectgroup>
 </tile>
 <tile id="222" type="city/planter" x="227" y="274" width="22" height="10">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="4" width="22" height="6"/>
  </objectgroup>
 </tile>
 <tile id="223" type="city/shopping_bag" x="250" y="274" width="10" height="10">
  <image source="../../Sprites/city.png" width="325" height="302"/>
 </tile>
 <tile id="224" type="city/bollard" x="261" y="274" width="6" height="8">
  <image source="../../Sprites/city.png" width="325" height="302"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="4" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="225" type="fields/farmhouse" x="0" y="0" width="128" height="100">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="13" y="62" width="102" height="38"/>
  </objectgroup>
 </tile>
 <tile id="226" type="fields/rain_0" x="129" y="0" width="64" height="64">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <animation>
   <frame tileid="226" duration="100"/>
   <frame tileid="227" duration="100"/>
   <frame tileid="228" duration="100"/>
  </animation>
 </tile>
 <tile id="227" type="fields/rain_1" x="194" y="0" width="64" height="64">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <animation>
   <frame tileid="227" duration="100"/>
   <frame tileid="228" duration="100"/>
   <frame tileid="226" duration="100"/>
  </animation>
 </tile>
 <tile id="228" type="fields/rain_2" x="259" y="0" width="64" height="64">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <animation>
   <frame tileid="228" duration="100"/>
   <frame tileid="226" duration="100"/>
   <frame tileid="227" duration="100"/>
  </animation>
 </tile>
 <tile id="229" type="fields/potato_cart" x="0" y="101" width="70" height="62">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="42" width="62" height="20"/>
  </objectgroup>
 </tile>
 <tile id="230" type="fields/peach_tree" x="71" y="101" width="48" height="56">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="50" width="12" height="6"/>
  </objectgroup>
 </tile>
 <tile id="232" type="fields/direction_board" x="161" y="101" width="79" height="46">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="16" y="42" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="233" type="fields/farm_truck" x="241" y="101" width="60" height="38">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="24" width="58" height="14"/>
  </objectgroup>
 </tile>
 <tile id="234" type="fields/rice_rack" x="0" y="164" width="66" height="34">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="29" width="57" height="5"/>
  </objectgroup>
 </tile>
 <tile id="235" type="fields/tale_sign_1" x="67" y="164" width="33" height="34">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="29" width="25" height="5"/>
  </objectgroup>
 </tile>
 <tile id="236" type="fields/tale_sign_2" x="101" y="164" width="33" height="34">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="29" width="25" height="5"/>
  </objectgroup>
 </tile>
 <tile id="237" type="fields/tale_sign_3" x="135" y="164" width="33" height="34">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="29" width="25" height="5"/>
  </objectgroup>
 </tile>
 <tile id="238" type="fields/tale_sign_4" x="169" y="164" width="33" height="34">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="29" width="25" height="5"/>
  </objectgroup>
 </tile>
 <tile id="239" type="fields/scarecrow_blue" x="203" y="164" width="30" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="12" y="25" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="240" type="fields/scarecrow_green" x="234" y="164" width="30" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="12" y="25" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="241" type="fields/plank_bridge" x="265" y="164" width="48" height="24">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="0" width="48" height="24"/>
  </objectgroup>
 </tile>
 <tile id="242" type="fields/jizo_three" x="0" y="199" width="36" height="22">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="36" height="6"/>
  </objectgroup>
 </tile>
 <tile id="243" type="fields/umbrella_red" x="37" y="199" width="24" height="18">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="244" type="fields/umbrella_blue" x="62" y="199" width="24" height="18">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="245" type="fields/umbrella_paper" x="87" y="199" width="24" height="18">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="246" type="fields/umbrella_green" x="112" y="199" width="24" height="18">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="247" type="fields/jizo" x="137" y="199" width="10" height="17">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="12" width="10" height="5"/>
  </objectgroup>
 </tile>
 <tile id="248" type="fields/egret" x="148" y="199" width="12" height="15">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="249" type="fields/puddle_0" x="161" y="199" width="34" height="14">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <animation>
   <frame tileid="249" duration="250"/>
   <frame tileid="250" duration="250"/>
   <frame tileid="251" duration="250"/>
   <frame tileid="252" duration="250"/>
  </animation>
 </tile>
 <tile id="250" type="fields/puddle_1" x="196" y="199" width="34" height="14">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <animation>
   <frame tileid="250" duration="250"/>
   <frame tileid="251" duration="250"/>
   <frame tileid="252" duration="250"/>
   <frame tileid="249" duration="250"/>
  </animation>
 </tile>
 <tile id="251" type="fields/puddle_2" x="231" y="199" width="34" height="14">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <animation>
   <frame tileid="251" duration="250"/>
   <frame tileid="252" duration="250"/>
   <frame tileid="249" duration="250"/>
   <frame tileid="250" duration="250"/>
  </animation>
 </tile>
 <tile id="252" type="fields/puddle_3" x="266" y="199" width="34" height="14">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <animation>
   <frame tileid="252" duration="250"/>
   <frame tileid="249" duration="250"/>
   <frame tileid="250" duration="250"/>
   <frame tileid="251" duration="250"/>
  </animation>
 </tile>
 <tile id="253" type="fields/sunflowers" x="301" y="199" width="20" height="14">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="10" width="16" height="4"/>
  </objectgroup>
 </tile>
 <tile id="254" type="fields/milestone" x="0" y="222" width="12" height="13">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="8" width="12" height="5"/>
  </objectgroup>
 </tile>
 <tile id="255" type="fields/umbrella_stand" x="13" y="222" width="12" height="12">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="7" width="12" height="5"/>
  </objectgroup>
 </tile>
 <tile id="256" type="fields/mask_monkey" x="26" y="222" width="12" height="12">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="257" type="fields/straw_bundle" x="39" y="222" width="13" height="11">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="13" height="5"/>
  </objectgroup>
 </tile>
 <tile id="258" type="fields/mask_dog" x="53" y="222" width="12" height="11">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="259" type="fields/mask_bird" x="66" y="222" width="12" height="11">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="260" type="fields/peach_box" x="79" y="222" width="16" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="4" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="261" type="fields/frog_0" x="96" y="222" width="11" height="8">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="262" type="fields/frog_1" x="108" y="222" width="11" height="8">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="263" type="fields/dragonfly" x="120" y="222" width="7" height="5">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="264" type="fish_market/oyster_stall" x="0" y="0" width="112" height="78">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="52" width="112" height="26"/>
  </objectgroup>
 </tile>
 <tile id="265" type="fish_market/fisher_hut" x="113" y="0" width="96" height="78">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="42" width="80" height="36"/>
  </objectgroup>
 </tile>
 <tile id="266" type="fish_market/grill_0" x="210" y="0" width="76" height="52">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="32" width="76" height="20"/>
  </objectgroup>
  <animation>
   <frame tileid="266" duration="250"/>
   <frame tileid="267" duration="250"/>
   <frame tileid="268" duration="250"/>
   <frame tileid="269" duration="250"/>
  </animation>
 </tile>
 <tile id="267" type="fish_market/grill_1" x="0" y="79" width="76" height="52">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="32" width="76" height="20"/>
  </objectgroup>
  <animation>
   <frame tileid="267" duration="250"/>
   <frame tileid="268" duration="250"/>
   <frame tileid="269" duration="250"/>
   <frame tileid="266" duration="250"/>
  </animation>
 </tile>
 <tile id="268" type="fish_market/grill_2" x="77" y="79" width="76" height="52">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="32" width="76" height="20"/>
  </objectgroup>
  <animation>
   <frame tileid="268" duration="250"/>
   <frame tileid="269" duration="250"/>
   <frame tileid="266" duration="250"/>
   <frame tileid="267" duration="250"/>
  </animation>
 </tile>
 <tile id="269" type="fish_market/grill_3" x="154" y="79" width="76" height="52">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="32" width="76" height="20"/>
  </objectgroup>
  <animation>
   <frame tileid="269" duration="250"/>
   <frame tileid="266" duration="250"/>
   <frame tileid="267" duration="250"/>
   <frame tileid="268" duration="250"/>
  </animation>
 </tile>
 <tile id="270" type="fish_market/squid_rack" x="231" y="79" width="64" height="44">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="39" width="60" height="5"/>
  </objectgroup>
 </tile>
 <tile id="271" type="fish_market/oyster_raft" x="0" y="132" width="72" height="34">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="1" width="72" height="30"/>
  </objectgroup>
 </tile>
 <tile id="272" type="fish_market/oyster_basket" x="73" y="132" width="28" height="19">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="13" width="28" height="6"/>
  </objectgroup>
 </tile>
 <tile id="273" type="fish_market/salt_sack" x="102" y="132" width="14" height="13">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="7" width="14" height="6"/>
  </objectgroup>
 </tile>
 <tile id="274" type="fish_market/salt_pile" x="117" y="132" width="16" height="11">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="275" type="fish_market/bucket_fish" x="134" y="132" width="14" height="10">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="6" width="12" height="4"/>
  </objectgroup>
 </tile>
 <tile id="276" type="fish_market/boots" x="149" y="132" width="11" height="8">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
 </tile>
 <tile id="277" type="fish_market/fish_raw" x="161" y="132" width="18" height="7">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
 </tile>
 <tile id="278" type="fish_market/fish_half" x="180" y="132" width="18" height="7">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
 </tile>
 <tile id="279" type="fish_market/fish_done" x="199" y="132" width="18" height="7">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
 </tile>
 <tile id="280" type="fish_market/fish_burnt" x="218" y="132" width="18" height="7">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
 </tile>
 <tile id="281" type="fish_market/oyster" x="237" y="132" width="11" height="7">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
 </tile>
 <tile id="282" type="fish_market/oyster_shut" x="249" y="132" width="11" height="7">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
 </tile>
 <tile id="283" type="fish_market/skewer" x="261" y="132" width="19" height="5">
  <image source="../../Sprites/fish_market.png" width="295" height="166"/>
 </tile>
 <tile id="284" type="garden/tea_house" x="0" y="0" width="120" height="92">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="58" width="104" height="34"/>
  </objectgroup>
 </tile>
 <tile id="285" type="garden/garden_gate" x="121" y="0" width="76" height="72">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="9" y="66" width="17" height="6"/>
   <object id="2" type="solid" x="50" y="66" width="17" height="6"/>
  </objectgroup>
 </tile>
 <tile id="286" type="garden/bamboo" x="198" y="0" width="47" height="66">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="60" width="34" height="6"/>
  </objectgroup>
 </tile>
 <tile id="287" type="garden/bridge_red" x="0" y="93" width="112" height="62">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="26" width="112" height="25"/>
   <object id="2" type="solid" x="0" y="22" width="112" height="4"/>
  </objectgroup>
 </tile>
 <tile id="288" type="garden/bridge_red_rail" x="113" y="93" width="112" height="62">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="51" width="112" height="5"/>
  </objectgroup>
 </tile>
 <tile id="289" type="garden/bridge_wood" x="0" y="156" width="112" height="62">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="26" width="112" height="25"/>
   <object id="2" type="solid" x="0" y="22" width="112" height="4"/>
  </objectgroup>
 </tile>
 <tile id="290" type="garden/bridge_wood_rail" x="113" y="156" width="112" height="62">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="51" width="112" height="5"/>
  </objectgroup>
 </tile>
 <tile id="291" type="garden/pine_over_water" x="226" y="156" width="84" height="60">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="14" y="54" width="14" height="6"/>
  </objectgroup>
 </tile>
 <tile id="292" type="garden/boat_down" x="0" y="219" width="28" height="56">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="6" width="20" height="44"/>
  </objectgroup>
 </tile>
 <tile id="293" type="garden/boat_down_front" x="29" y="219" width="28" height="56">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="294" type="garden/boat_blue_down" x="58" y="219" width="28" height="56">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="6" width="20" height="44"/>
  </objectgroup>
 </tile>
 <tile id="295" type="garden/boat_blue_down_front" x="87" y="219" width="28" height="56">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="296" type="garden/boat_red_down" x="116" y="219" width="28" height="56">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="6" width="20" height="44"/>
  </objectgroup>
 </tile>
 <tile id="297" type="garden/boat_red_down_front" x="145" y="219" width="28" height="56">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="298" type="garden/boat_pole" x="174" y="219" width="12" height="48">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="299" type="garden/tea_parasol" x="187" y="219" width="53" height="44">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="36" width="46" height="8"/>
  </objectgroup>
 </tile>
 <tile id="300" type="garden/dog_statue" x="241" y="219" width="28" height="32">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="22" width="28" height="10"/>
  </objectgroup>
 </tile>
 <tile id="301" type="garden/landing" x="270" y="219" width="40" height="28">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="0" width="40" height="20"/>
  </objectgroup>
 </tile>
 <tile id="302" type="garden/water_knocker_0" x="0" y="276" width="30" height="26">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="20" width="20" height="6"/>
  </objectgroup>
  <animation>
   <frame tileid="302" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="303" duration="400"/>
   <frame tileid="304" duration="400"/>
   <frame tileid="305" duration="400"/>
  </animation>
 </tile>
 <tile id="303" type="garden/water_knocker_1" x="31" y="276" width="30" height="26">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="20" width="20" height="6"/>
  </objectgroup>
  <animation>
   <frame tileid="303" duration="400"/>
   <frame tileid="304" duration="400"/>
   <frame tileid="305" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="302" duration="400"/>
  </animation>
 </tile>
 <tile id="304" type="garden/water_knocker_2" x="62" y="276" width="30" height="26">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="20" width="20" height="6"/>
  </objectgroup>
  <animation>
   <frame tileid="304" duration="400"/>
   <frame tileid="305" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="303" duration="400"/>
  </animation>
 </tile>
 <tile id="305" type="garden/water_knocker_3" x="93" y="276" width="30" height="26">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="20" width="20" height="6"/>
  </objectgroup>
  <animation>
   <frame tileid="305" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="302" duration="400"/>
   <frame tileid="303" duration="400"/>
   <frame tileid="304" duration="400"/>
  </animation>
 </tile>
 <tile id="306" type="garden/reeds_0" x="124" y="276" width="20" height="24">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="306" duration="333"/>
   <frame tileid="307" duration="333"/>
   <frame tileid="308" duration="333"/>
   <frame tileid="309" duration="333"/>
  </animation>
 </tile>
 <tile id="307" type="garden/reeds_1" x="145" y="276" width="20" height="24">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="307" duration="333"/>
   <frame tileid="308" duration="333"/>
   <frame tileid="309" duration="333"/>
   <frame tileid="306" duration="333"/>
  </animation>
 </tile>
 <tile id="308" type="garden/reeds_2" x="166" y="276" width="20" height="24">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="308" duration="333"/>
   <frame tileid="309" duration="333"/>
   <frame tileid="306" duration="333"/>
   <frame tileid="307" duration="333"/>
  </animation>
 </tile>
 <tile id="309" type="garden/reeds_3" x="187" y="276" width="20" height="24">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="309" duration="333"/>
   <frame tileid="306" duration="333"/>
   <frame tileid="307" duration="333"/>
   <frame tileid="308" duration="333"/>
  </animation>
 </tile>
 <tile id="310" type="garden/stone_lantern_lit_0" x="208" y="276" width="14" height="23">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="19" width="12" height="4"/>
  </objectgroup>
  <animation>
   <frame tileid="310" duration="166"/>
   <frame tileid="311" duration="166"/>
   <frame tileid="310" duration="166"/>
   <frame tileid="312" duration="166"/>
  </animation>
 </tile>
 <tile id="311" type="garden/stone_lantern_lit_1" x="223" y="276" width="14" height="23">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="19" width="12" height="4"/>
  </objectgroup>
  <animation>
   <frame tileid="311" duration="166"/>
   <frame tileid="310" duration="166"/>
   <frame tileid="312" duration="166"/>
   <frame tileid="310" duration="166"/>
  </animation>
 </tile>
 <tile id="312" type="garden/stone_lantern_lit_2" x="238" y="276" width="14" height="23">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="19" width="12" height="4"/>
  </objectgroup>
  <animation>
   <frame tileid="312" duration="166"/>
   <frame tileid="310" duration="166"/>
   <frame tileid="311" duration="166"/>
   <frame tileid="310" duration="166"/>
  </animation>
 </tile>
 <tile id="313" type="garden/iris_blue" x="253" y="276" width="22" height="20">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="314" type="garden/iris_white" x="276" y="276" width="22" height="20">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="315" type="garden/clipped_bush" x="299" y="276" width="24" height="20">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="14" width="24" height="6"/>
  </objectgroup>
 </tile>
 <tile id="316" type="garden/snow_lantern" x="0" y="303" width="20" height="19">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="18" height="5"/>
  </objectgroup>
 </tile>
 <tile id="317" type="garden/snow_lantern_lit_0" x="21" y="303" width="20" height="19">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="18" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="317" duration="166"/>
   <frame tileid="318" duration="166"/>
   <frame tileid="317" duration="166"/>
   <frame tileid="319" duration="166"/>
  </animation>
 </tile>
 <tile id="318" type="garden/snow_lantern_lit_1" x="42" y="303" width="20" height="19">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="18" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="318" duration="166"/>
   <frame tileid="317" duration="166"/>
   <frame tileid="319" duration="166"/>
   <frame tileid="317" duration="166"/>
  </animation>
 </tile>
 <tile id="319" type="garden/snow_lantern_lit_2" x="63" y="303" width="20" height="19">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="18" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="319" duration="166"/>
   <frame tileid="317" duration="166"/>
   <frame tileid="318" duration="166"/>
   <frame tileid="317" duration="166"/>
  </animation>
 </tile>
 <tile id="320" type="garden/crane_0" x="84" y="303" width="20" height="19">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="320" duration="900"/>
   <frame tileid="320" duration="900"/>
   <frame tileid="320" duration="900"/>
   <frame tileid="321" duration="900"/>
  </animation>
 </tile>
 <tile id="321" type="garden/crane_1" x="105" y="303" width="20" height="19">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="321" duration="900"/>
   <frame tileid="320" duration="900"/>
   <frame tileid="320" duration="900"/>
   <frame tileid="320" duration="900"/>
  </animation>
 </tile>
 <tile id="322" type="garden/lily_pads" x="126" y="303" width="34" height="18">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="323" type="garden/lily_flower" x="161" y="303" width="34" height="18">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="324" type="garden/crane_dance" x="196" y="303" width="26" height="18">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="325" type="garden/boat_right" x="223" y="303" width="66" height="17">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="7" width="58" height="10"/>
  </objectgroup>
 </tile>
 <tile id="326" type="garden/boat_right_front" x="0" y="323" width="66" height="17">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="327" type="garden/boat_blue_right" x="67" y="323" width="66" height="17">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="7" width="58" height="10"/>
  </objectgroup>
 </tile>
 <tile id="328" type="garden/boat_blue_right_front" x="134" y="323" width="66" height="17">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="329" type="garden/boat_red_right" x="201" y="323" width="66" height="17">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="7" width="58" height="10"/>
  </objectgroup>
 </tile>
 <tile id="330" type="garden/boat_red_right_front" x="0" y="341" width="66" height="17">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="331" type="garden/azalea" x="67" y="341" width="25" height="17">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="11" width="25" height="6"/>
  </objectgroup>
 </tile>
 <tile id="332" type="garden/bridge_down" x="93" y="341" width="44" height="16">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="6" y="0" width="32" height="16"/>
   <object id="2" type="solid" x="0" y="0" width="6" height="16"/>
   <object id="3" type="solid" x="38" y="0" width="6" height="16"/>
  </objectgroup>
 </tile>
 <tile id="333" type="garden/bridge_down_post" x="138" y="341" width="44" height="16">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="6" y="0" width="32" height="16"/>
   <object id="2" type="solid" x="0" y="0" width="6" height="16"/>
   <object id="3" type="solid" x="38" y="0" width="6" height="16"/>
  </objectgroup>
 </tile>
 <tile id="334" type="garden/stone_bridge" x="183" y="341" width="64" height="16">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="0" width="64" height="16"/>
  </objectgroup>
 </tile>
 <tile id="335" type="garden/paper_light_0" x="248" y="341" width="10" height="13">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="10" height="4"/>
  </objectgroup>
  <animation>
   <frame tileid="335" duration="166"/>
   <frame tileid="336" duration="166"/>
   <frame tileid="335" duration="166"/>
   <frame tileid="337" duration="166"/>
  </animation>
 </tile>
 <tile id="336" type="garden/paper_light_1" x="259" y="341" width="10" height="13">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="10" height="4"/>
  </objectgroup>
  <animation>
   <frame tileid="336" duration="166"/>
   <frame tileid="335" duration="166"/>
   <frame tileid="337" duration="166"/>
   <frame tileid="335" duration="166"/>
  </animation>
 </tile>
 <tile id="337" type="garden/paper_light_2" x="270" y="341" width="10" height="13">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="10" height="4"/>
  </objectgroup>
  <animation>
   <frame tileid="337" duration="166"/>
   <frame tileid="335" duration="166"/>
   <frame tileid="336" duration="166"/>
   <frame tileid="335" duration="166"/>
  </animation>
 </tile>
 <tile id="338" type="garden/cat_calico" x="281" y="341" width="12" height="10">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="339" type="garden/cat_black" x="294" y="341" width="12" height="10">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="340" type="garden/cat_asleep_white" x="307" y="341" width="12" height="8">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="341" type="garden/cat_asleep_ginger" x="0" y="359" width="12" height="8">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="342" type="garden/step_stone_1" x="13" y="359" width="11" height="7">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="343" type="garden/step_stone_2" x="25" y="359" width="9" height="6">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
 </tile>
 <tile id="344" type="garden/koi_red_0" x="35" y="359" width="11" height="5">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="344" duration="400"/>
   <frame tileid="345" duration="400"/>
  </animation>
 </tile>
 <tile id="345" type="garden/koi_red_1" x="47" y="359" width="11" height="5">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="345" duration="400"/>
   <frame tileid="344" duration="400"/>
  </animation>
 </tile>
 <tile id="346" type="garden/koi_white_0" x="59" y="359" width="11" height="5">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="346" duration="400"/>
   <frame tileid="347" duration="400"/>
  </animation>
 </tile>
 <tile id="347" type="garden/koi_white_1" x="71" y="359" width="11" height="5">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="347" duration="400"/>
   <frame tileid="346" duration="400"/>
  </animation>
 </tile>
 <tile id="348" type="garden/koi_gold_0" x="83" y="359" width="11" height="5">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="348" duration="400"/>
   <frame tileid="349" duration="400"/>
  </animation>
 </tile>
 <tile id="349" type="garden/koi_gold_1" x="95" y="359" width="11" height="5">
  <image source="../../Sprites/garden.png" width="323" height="367"/>
  <animation>
   <frame tileid="349" duration="400"/>
   <frame tileid="348" duration="400"/>
  </animation>
 </tile>
 <tile id="350" type="harbour/lighthouse" x="0" y="0" width="34" height="96">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="86" width="34" height="10"/>
  </objectgroup>
 </tile>
 <tile id="351" type="harbour/ferry" x="35" y="0" width="200" height="92">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="52" width="192" height="34"/>
  </objectgroup>
 </tile>
 <tile id="352" type="harbour/ticket_office" x="0" y="97" width="112" height="84">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="38" width="98" height="46"/>
  </objectgroup>
 </tile>
 <tile id="353" type="harbour/gangway" x="113" y="97" width="24" height="46">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="4" y="0" width="16" height="46"/>
   <object id="2" type="solid" x="0" y="0" width="4" height="46"/>
   <object id="3" type="solid" x="20" y="0" width="4" height="46"/>
  </objectgroup>
 </tile>
 <tile id="354" type="harbour/sea_chart" x="138" y="97" width="64" height="34">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
 </tile>
 <tile id="355" type="harbour/crate_stack" x="203" y="97" width="40" height="33">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="23" width="40" height="10"/>
  </objectgroup>
 </tile>
 <tile id="356" type="harbour/fishing_boat" x="244" y="97" width="58" height="20">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="6" width="48" height="12"/>
  </objectgroup>
 </tile>
 <tile id="357" type="harbour/wood_crate" x="303" y="97" width="20" height="20">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="12" width="20" height="8"/>
  </objectgroup>
 </tile>
 <tile id="358" type="harbour/fishing_net" x="0" y="182" width="40" height="18">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="12" width="40" height="6"/>
  </objectgroup>
 </tile>
 <tile id="359" type="harbour/life_ring" x="41" y="182" width="14" height="17">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="13" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="360" type="harbour/timetable" x="56" y="182" width="24" height="17">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="13" width="18" height="4"/>
  </objectgroup>
 </tile>
 <tile id="361" type="harbour/ship_model" x="81" y="182" width="27" height="16">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="11" width="22" height="5"/>
  </objectgroup>
 </tile>
 <tile id="362" type="harbour/octopus_pots" x="109" y="182" width="20" height="14">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="8" width="20" height="6"/>
  </objectgroup>
 </tile>
 <tile id="363" type="harbour/anchor" x="130" y="182" width="14" height="14">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="14" height="5"/>
  </objectgroup>
 </tile>
 <tile id="364" type="harbour/barrel" x="145" y="182" width="12" height="13">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="8" width="12" height="5"/>
  </objectgroup>
 </tile>
 <tile id="365" type="harbour/mooring_post" x="158" y="182" width="8" height="12">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="8" width="8" height="4"/>
  </objectgroup>
 </tile>
 <tile id="366" type="harbour/buoy" x="167" y="182" width="12" height="12">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="6" width="10" height="5"/>
  </objectgroup>
 </tile>
 <tile id="367" type="harbour/rope_coil" x="180" y="182" width="19" height="10">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
 </tile>
 <tile id="368" type="harbour/gull_0" x="200" y="182" width="12" height="9">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <animation>
   <frame tileid="368" duration="900"/>
   <frame tileid="368" duration="900"/>
   <frame tileid="369" duration="900"/>
  </animation>
 </tile>
 <tile id="369" type="harbour/gull_1" x="213" y="182" width="12" height="9">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <animation>
   <frame tileid="369" duration="900"/>
   <frame tileid="368" duration="900"/>
   <frame tileid="368" duration="900"/>
  </animation>
 </tile>
 <tile id="370" type="harbour/tyre" x="226" y="182" width="12" height="8">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
 </tile>
 <tile id="371" type="harbour/gull_fly_0" x="239" y="182" width="18" height="8">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <animation>
   <frame tileid="371" duration="250"/>
   <frame tileid="372" duration="250"/>
  </animation>
 </tile>
 <tile id="372" type="harbour/gull_fly_1" x="258" y="182" width="18" height="8">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
  <animation>
   <frame tileid="372" duration="250"/>
   <frame tileid="371" duration="250"/>
  </animation>
 </tile>
 <tile id="373" type="harbour/rope" x="277" y="182" width="32" height="7">
  <image source="../../Sprites/harbour.png" width="323" height="200"/>
 </tile>
 <tile id="374" type="hiroshima/sea_gate" x="0" y="0" width="124" height="105">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="79" width="116" height="10"/>
  </objectgroup>
 </tile>
 <tile id="375" type="hiroshima/sea_gate_low" x="125" y="0" width="124" height="100">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="82" width="13" height="6"/>
   <object id="2" type="solid" x="93" y="82" width="13" height="6"/>
   <object id="3" type="solid" x="4" y="83" width="9" height="5"/>
   <object id="4" type="solid" x="32" y="83" width="9" height="5"/>
   <object id="5" type="solid" x="83" y="83" width="9" height="5"/>
   <object id="6" type="solid" x="111" y="83" width="9" height="5"/>
  </objectgroup>
 </tile>
 <tile id="376" type="hiroshima/lemon_cafe" x="0" y="106" width="104" height="88">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="48" width="88" height="40"/>
  </objectgroup>
 </tile>
 <tile id="377" type="hiroshima/cat_post" x="105" y="106" width="72" height="74">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="40" width="58" height="34"/>
  </objectgroup>
 </tile>
 <tile id="378" type="hiroshima/tram" x="178" y="106" width="110" height="59">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="33" width="108" height="26"/>
  </objectgroup>
 </tile>
 <tile id="379" type="hiroshima/lemon_tree" x="0" y="195" width="48" height="56">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="50" width="12" height="6"/>
  </objectgroup>
 </tile>
 <tile id="380" type="hiroshima/griddle" x="49" y="195" width="104" height="42">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="22" width="104" height="20"/>
  </objectgroup>
 </tile>
 <tile id="381" type="hiroshima/tram_rails" x="154" y="195" width="16" height="32">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="382" type="hiroshima/pancake_6" x="171" y="195" width="28" height="24">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="383" type="hiroshima/pancake_5" x="200" y="195" width="28" height="22">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="384" type="hiroshima/pancake_4" x="229" y="195" width="28" height="19">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="385" type="hiroshima/pancake_3" x="258" y="195" width="28" height="16">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="386" type="hiroshima/pancake_2" x="287" y="195" width="28" height="14">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="387" type="hiroshima/letter_cat_white" x="0" y="252" width="20" height="11">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="388" type="hiroshima/letter_cat_ginger" x="21" y="252" width="20" height="11">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="389" type="hiroshima/letter_cat_black" x="42" y="252" width="20" height="11">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="390" type="hiroshima/pancake_1" x="63" y="252" width="28" height="11">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="391" type="hiroshima/lemon_crate" x="92" y="252" width="16" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="4" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="392" type="hyogo/white_keep" x="0" y="0" width="200" height="186">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="146" width="180" height="40"/>
  </objectgroup>
 </tile>
 <tile id="393" type="hyogo/port_tower" x="201" y="0" width="54" height="150">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="138" width="50" height="12"/>
  </objectgroup>
 </tile>
 <tile id="394" type="hyogo/bath_house" x="0" y="187" width="128" height="104">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="11" y="62" width="106" height="42"/>
  </objectgroup>
 </tile>
 <tile id="395" type="hyogo/brick_house" x="129" y="187" width="91" height="83">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="43" width="84" height="40"/>
  </objectgroup>
 </tile>
 <tile id="396" type="hyogo/grand_piano" x="221" y="187" width="56" height="43">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="25" width="54" height="18"/>
  </objectgroup>
 </tile>
 <tile id="397" type="hyogo/drum_kit" x="0" y="292" width="58" height="36">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="28" width="49" height="8"/>
  </objectgroup>
 </tile>
 <tile id="398" type="hyogo/jazz_sign" x="59" y="292" width="58" height="34">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
 </tile>
 <tile id="399" type="hyogo/double_bass" x="118" y="292" width="16" height="29">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="25" width="12" height="4"/>
  </objectgroup>
 </tile>
 <tile id="400" type="hyogo/microphone" x="135" y="292" width="8" height="19">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="15" width="7" height="4"/>
  </objectgroup>
 </tile>
 <tile id="401" type="hyogo/birthday_cake" x="144" y="292" width="20" height="12">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
 </tile>
 <tile id="402" type="hyogo/wooden_clogs" x="165" y="292" width="13" height="6">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
 </tile>
 <tile id="403" type="kotohira/theatre" x="0" y="0" width="200" height="126">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="14" y="78" width="172" height="48"/>
  </objectgroup>
 </tile>
 <tile id="404" type="kotohira/turntable_0" x="201" y="0" width="112" height="112">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="405" type="kotohira/turntable_1" x="0" y="127" width="112" height="112">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="406" type="kotohira/turntable_2" x="113" y="127" width="112" height="112">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="407" type="kotohira/turntable_3" x="0" y="240" width="112" height="112">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="408" type="kotohira/pine_wall" x="113" y="240" width="192" height="64">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="192" height="64"/>
  </objectgroup>
 </tile>
 <tile id="409" type="kotohira/gallery" x="0" y="353" width="32" height="64">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="32" height="64"/>
  </objectgroup>
 </tile>
 <tile id="410" type="kotohira/curtain" x="33" y="353" width="24" height="63">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="57" width="24" height="6"/>
  </objectgroup>
 </tile>
 <tile id="411" type="kotohira/curtain_side" x="58" y="353" width="14" height="63">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="57" width="14" height="6"/>
  </objectgroup>
 </tile>
 <tile id="412" type="kotohira/stall_sweets" x="73" y="353" width="76" height="62">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="42" width="74" height="20"/>
  </objectgroup>
 </tile>
 <tile id="413" type="kotohira/stall_sticks" x="150" y="353" width="76" height="62">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="42" width="74" height="20"/>
  </objectgroup>
 </tile>
 <tile id="414" type="kotohira/banner_play" x="227" y="353" width="20" height="60">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="57" width="3" height="3"/>
  </objectgroup>
 </tile>
 <tile id="415" type="kotohira/banner_noodles" x="248" y="353" width="20" height="60">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="57" width="3" height="3"/>
  </objectgroup>
 </tile>
 <tile id="416" type="kotohira/banner_festival" x="269" y="353" width="20" height="60">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="57" width="3" height="3"/>
  </objectgroup>
 </tile>
 <tile id="417" type="kotohira/costume_rack" x="0" y="418" width="58" height="42">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="36" width="58" height="6"/>
  </objectgroup>
 </tile>
 <tile id="418" type="kotohira/stone_lion_left" x="59" y="418" width="28" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="32" width="28" height="8"/>
  </objectgroup>
 </tile>
 <tile id="419" type="kotohira/stone_lion_right" x="88" y="418" width="28" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="32" width="28" height="8"/>
  </objectgroup>
 </tile>
 <tile id="420" type="kotohira/box_seats" x="117" y="418" width="48" height="32">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="48" height="4"/>
   <object id="2" type="solid" x="0" y="28" width="48" height="4"/>
   <object id="3" type="solid" x="0" y="0" width="4" height="32"/>
   <object id="4" type="solid" x="44" y="0" width="4" height="32"/>
  </objectgroup>
 </tile>
 <tile id="421" type="kotohira/palanquin" x="166" y="418" width="66" height="31">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="14" y="23" width="38" height="8"/>
  </objectgroup>
 </tile>
 <tile id="422" type="kotohira/count_100" x="233" y="418" width="22" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="423" type="kotohira/count_365" x="256" y="418" width="22" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="424" type="kotohira/count_500" x="279" y="418" width="22" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="425" type="kotohira/count_700" x="302" y="418" width="22" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="426" type="kotohira/count_785" x="0" y="461" width="22" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="427" type="kotohira/trapdoor" x="23" y="461" width="32" height="24">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="428" type="kotohira/trapdoor_open" x="56" y="461" width="32" height="24">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="1" width="30" height="22"/>
  </objectgroup>
 </tile>
 <tile id="429" type="kotohira/stone_fence" x="89" y="461" width="16" height="22">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="16" height="6"/>
  </objectgroup>
 </tile>
 <tile id="430" type="kotohira/stage_drum" x="106" y="461" width="20" height="19">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="13" width="16" height="6"/>
  </objectgroup>
 </tile>
 <tile id="431" type="kotohira/make_up_table" x="127" y="461" width="22" height="19">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="13" width="22" height="6"/>
  </objectgroup>
 </tile>
 <tile id="432" type="kotohira/stage_edge" x="150" y="461" width="16" height="18">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="4" width="16" height="14"/>
  </objectgroup>
 </tile>
 <tile id="433" type="kotohira/step" x="167" y="461" width="16" height="16">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="434" type="kotohira/step_worn" x="184" y="461" width="16" height="16">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="435" type="kotohira/step_left" x="201" y="461" width="16" height="16">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="8" height="16"/>
  </objectgroup>
 </tile>
 <tile id="436" type="kotohira/step_right" x="218" y="461" width="16" height="16">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="0" width="8" height="16"/>
  </objectgroup>
 </tile>
 <tile id="437" type="kotohira/stage_floor" x="235" y="461" width="16" height="16">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="438" type="kotohira/stage_floor_joint" x="252" y="461" width="16" height="16">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="439" type="kotohira/runway" x="269" y="461" width="16" height="16">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="440" type="kotohira/white_lantern" x="286" y="461" width="12" height="13">
  <image source="../../Sprites/kotohira.png" width="324" height="490"/>
 </tile>
 <tile id="441" type="mie/plain_shrine" x="0" y="0" width="130" height="103">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="12" y="59" width="110" height="44"/>
  </objectgroup>
 </tile>
 <tile id="442" type="mie/plain_torii" x="131" y="0" width="84" height="70">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="13" y="63" width="10" height="7"/>
   <object id="2" type="solid" x="61" y="63" width="10" height="7"/>
  </objectgroup>
 </tile>
 <tile id="443" type="mie/diver_hut" x="216" y="0" width="90" height="64">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="30" width="74" height="34"/>
  </objectgroup>
 </tile>
 <tile id="444" type="mie/great_bridge" x="0" y="104" width="112" height="62">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="26" width="112" height="25"/>
   <object id="2" type="solid" x="0" y="22" width="112" height="4"/>
  </objectgroup>
 </tile>
 <tile id="445" type="mie/great_bridge_rail" x="113" y="104" width="112" height="62">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="51" width="112" height="5"/>
  </objectgroup>
 </tile>
 <tile id="446" type="mie/turning_wall_0" x="226" y="104" width="34" height="48">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="34" height="48"/>
  </objectgroup>
 </tile>
 <tile id="447" type="mie/turning_wall_1" x="261" y="104" width="34" height="48">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="34" height="48"/>
  </objectgroup>
 </tile>
 <tile id="448" type="mie/turning_wall_2" x="296" y="104" width="34" height="48">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="4" height="48"/>
   <object id="2" type="solid" x="14" y="0" width="6" height="48"/>
   <object id="3" type="solid" x="30" y="0" width="4" height="48"/>
   <object id="4" type="solid" x="0" y="0" width="34" height="16"/>
  </objectgroup>
 </tile>
 <tile id="449" type="mie/floor_hatch" x="0" y="167" width="32" height="22">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
 </tile>
 <tile id="450" type="mie/river_bell_0" x="33" y="167" width="26" height="20">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="450" duration="500"/>
   <frame tileid="451" duration="500"/>
  </animation>
 </tile>
 <tile id="451" type="mie/river_bell_1" x="60" y="167" width="26" height="20">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="451" duration="500"/>
   <frame tileid="450" duration="500"/>
  </animation>
 </tile>
 <tile id="452" type="mie/straw_target" x="87" y="167" width="18" height="17">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="12" width="14" height="5"/>
  </objectgroup>
 </tile>
 <tile id="453" type="mie/diving_tub" x="106" y="167" width="18" height="12">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="2" width="16" height="9"/>
  </objectgroup>
 </tile>
 <tile id="454" type="mie/pearl_shell" x="125" y="167" width="14" height="10">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
 </tile>
 <tile id="455" type="mie/river_light" x="140" y="167" width="10" height="10">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
 </tile>
 <tile id="456" type="mie/abalone" x="151" y="167" width="12" height="6">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
 </tile>
 <tile id="457" type="mie/throwing_star" x="164" y="167" width="5" height="5">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
 </tile>
 <tile id="458" type="nara/pagoda" x="0" y="0" width="102" height="192">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="26" y="166" width="52" height="26"/>
  </objectgroup>
 </tile>
 <tile id="459" type="nara/great_gate" x="103" y="0" width="150" height="140">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="12" y="130" width="47" height="10"/>
   <object id="2" type="solid" x="92" y="130" width="47" height="10"/>
  </objectgroup>
 </tile>
 <tile id="460" type="nara/petal_fall_0" x="254" y="0" width="64" height="64">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <animation>
   <frame tileid="460" duration="250"/>
   <frame tileid="461" duration="250"/>
   <frame tileid="462" duration="250"/>
   <frame tileid="463" duration="250"/>
  </animation>
 </tile>
 <tile id="461" type="nara/petal_fall_1" x="0" y="193" width="64" height="64">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <animation>
   <frame tileid="461" duration="250"/>
   <frame tileid="462" duration="250"/>
   <frame tileid="463" duration="250"/>
   <frame tileid="460" duration="250"/>
  </animation>
 </tile>
 <tile id="462" type="nara/petal_fall_2" x="65" y="193" width="64" height="64">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <animation>
   <frame tileid="462" duration="250"/>
   <frame tileid="463" duration="250"/>
   <frame tileid="460" duration="250"/>
   <frame tileid="461" duration="250"/>
  </animation>
 </tile>
 <tile id="463" type="nara/petal_fall_3" x="130" y="193" width="64" height="64">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <animation>
   <frame tileid="463" duration="250"/>
   <frame tileid="460" duration="250"/>
   <frame tileid="461" duration="250"/>
   <frame tileid="462" duration="250"/>
  </animation>
 </tile>
 <tile id="464" type="nara/easel" x="195" y="193" width="36" height="45">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="41" width="25" height="4"/>
  </objectgroup>
 </tile>
 <tile id="465" type="nara/blossom_bank" x="232" y="193" width="64" height="44">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="24" width="64" height="20"/>
  </objectgroup>
 </tile>
 <tile id="466" type="nara/deer_0" x="0" y="258" width="37" height="41">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="35" width="23" height="6"/>
  </objectgroup>
 </tile>
 <tile id="467" type="nara/doe_0" x="38" y="258" width="37" height="36">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="30" width="23" height="6"/>
  </objectgroup>
 </tile>
 <tile id="468" type="nara/cracker_stand" x="76" y="258" width="36" height="32">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="18" width="36" height="14"/>
  </objectgroup>
 </tile>
 <tile id="469" type="nara/fawn" x="113" y="258" width="25" height="28">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="23" width="18" height="5"/>
  </objectgroup>
 </tile>
 <tile id="470" type="nara/deer_bow" x="139" y="258" width="39" height="26">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="20" width="23" height="6"/>
  </objectgroup>
 </tile>
 <tile id="471" type="nara/doe_bow" x="179" y="258" width="38" height="26">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="20" width="23" height="6"/>
  </objectgroup>
 </tile>
 <tile id="472" type="nara/writing_desk" x="218" y="258" width="26" height="12">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="26" height="6"/>
  </objectgroup>
 </tile>
 <tile id="473" type="nara/temple_tray" x="245" y="258" width="20" height="10">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
 </tile>
 <tile id="474" type="night_platform/last_door" x="0" y="0" width="48" height="62">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="54" width="5" height="8"/>
   <object id="2" type="solid" x="35" y="54" width="5" height="8"/>
  </objectgroup>
 </tile>
 <tile id="475" type="night_platform/clock_without_hands" x="49" y="0" width="28" height="57">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="52" width="12" height="5"/>
  </objectgroup>
 </tile>
 <tile id="476" type="night_platform/near_moon" x="78" y="0" width="56" height="56">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
 </tile>
 <tile id="477" type="night_platform/star_train_head" x="135" y="0" width="112" height="54">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="28"/>
  </objectgroup>
 </tile>
 <tile id="478" type="night_platform/star_train_car" x="0" y="63" width="112" height="54">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="28"/>
  </objectgroup>
 </tile>
 <tile id="479" type="night_platform/star_train_car_open" x="113" y="63" width="112" height="54">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="28"/>
  </objectgroup>
 </tile>
 <tile id="480" type="night_platform/star_lamp_0" x="226" y="63" width="20" height="52">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="48" width="10" height="4"/>
  </objectgroup>
  <animation>
   <frame tileid="480" duration="500"/>
   <frame tileid="481" duration="500"/>
  </animation>
 </tile>
 <tile id="481" type="night_platform/star_lamp_1" x="247" y="63" width="20" height="52">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="48" width="10" height="4"/>
  </objectgroup>
  <animation>
   <frame tileid="481" duration="500"/>
   <frame tileid="480" duration="500"/>
  </animation>
 </tile>
 <tile id="482" type="night_platform/star_board" x="0" y="118" width="84" height="42">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="38" width="64" height="4"/>
  </objectgroup>
 </tile>
 <tile id="483" type="night_platform/star_rails" x="85" y="118" width="16" height="24">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="24"/>
  </objectgroup>
 </tile>
 <tile id="484" type="night_platform/moon_bench" x="102" y="118" width="30" height="11">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="6" width="26" height="5"/>
  </objectgroup>
 </tile>
 <tile id="485" type="night_platform/falling_star" x="133" y="118" width="16" height="8">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
 </tile>
 <tile id="486" type="night_platform/star_0" x="150" y="118" width="5" height="5">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <animation>
   <frame tileid="486" duration="250"/>
   <frame tileid="487" duration="250"/>
   <frame tileid="488" duration="250"/>
   <frame tileid="489" duration="250"/>
  </animation>
 </tile>
 <tile id="487" type="night_platform/star_1" x="156" y="118" width="5" height="5">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <animation>
   <frame tileid="487" duration="250"/>
   <frame tileid="488" duration="250"/>
   <frame tileid="489" duration="250"/>
   <frame tileid="486" duration="250"/>
  </animation>
 </tile>
 <tile id="488" type="night_platform/star_2" x="162" y="118" width="5" height="5">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <animation>
   <frame tileid="488" duration="250"/>
   <frame tileid="489" duration="250"/>
   <frame tileid="486" duration="250"/>
   <frame tileid="487" duration="250"/>
  </animation>
 </tile>
 <tile id="489" type="night_platform/star_3" x="168" y="118" width="5" height="5">
  <image source="../../Sprites/night_platform.png" width="267" height="160"/>
  <animation>
   <frame tileid="489" duration="250"/>
   <frame tileid="486" duration="250"/>
   <frame tileid="487" duration="250"/>
   <frame tileid="488" duration="250"/>
  </animation>
 </tile>
 <tile id="490" type="night_windows/castle__black_keep" x="0" y="0" width="200" height="186">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="491" type="night_windows/school__temple_hall" x="0" y="187" width="176" height="118">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="492" type="night_windows/fields__farmhouse" x="177" y="187" width="128" height="100">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="493" type="night_windows/garden__tea_house" x="0" y="306" width="120" height="92">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="494" type="night_windows/hiroshima__lemon_cafe" x="121" y="306" width="104" height="88">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="495" type="night_windows/buildings__house_silver" x="226" y="306" width="96" height="86">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="496" type="night_windows/buildings__house_red" x="0" y="399" width="96" height="86">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="497" type="night_windows/buildings__station" x="97" y="399" width="120" height="84">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="498" type="night_windows/harbour__ticket_office" x="218" y="399" width="112" height="84">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="499" type="night_windows/hyogo__brick_house" x="0" y="486" width="91" height="83">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="500" type="night_windows/fish_market__fisher_hut" x="92" y="486" width="96" height="78">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="501" type="night_windows/city__shop_bread" x="189" y="486" width="64" height="66">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="502" type="night_windows/city__shop_books" x="254" y="486" width="64" height="66">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="503" type="night_windows/city__shop_flowers" x="0" y="570" width="64" height="66">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="504" type="night_windows/city__shop_clothes" x="65" y="570" width="64" height="66">
  <properties>
   <property name="shines" type="bool" value="true"/>
  </properties>
  <image source="../../Sprites/night_windows.png" width="330" height="636"/>
 </tile>
 <tile id="505" type="noodle_house/house" x="0" y="0" width="128" height="106">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="62" width="110" height="44"/>
  </objectgroup>
 </tile>
 <tile id="506" type="noodle_house/fridge" x="129" y="0" width="28" height="48">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="34" width="28" height="14"/>
  </objectgroup>
 </tile>
 <tile id="507" type="noodle_house/stove_0" x="158" y="0" width="72" height="46">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="28" width="72" height="18"/>
  </objectgroup>
  <animation>
   <frame tileid="507" duration="250"/>
   <frame tileid="508" duration="250"/>
   <frame tileid="509" duration="250"/>
   <frame tileid="510" duration="250"/>
  </animation>
 </tile>
 <tile id="508" type="noodle_house/stove_1" x="0" y="107" width="72" height="46">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="28" width="72" height="18"/>
  </objectgroup>
  <animation>
   <frame tileid="508" duration="250"/>
   <frame tileid="509" duration="250"/>
   <frame tileid="510" duration="250"/>
   <frame tileid="507" duration="250"/>
  </animation>
 </tile>
 <tile id="509" type="noodle_house/stove_2" x="73" y="107" width="72" height="46">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="28" width="72" height="18"/>
  </objectgroup>
  <animation>
   <frame tileid="509" duration="250"/>
   <frame tileid="510" duration="250"/>
   <frame tileid="507" duration="250"/>
   <frame tileid="508" duration="250"/>
  </animation>
 </tile>
 <tile id="510" type="noodle_house/stove_3" x="146" y="107" width="72" height="46">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="28" width="72" height="18"/>
  </objectgroup>
  <animation>
   <frame tileid="510" duration="250"/>
   <frame tileid="507" duration="250"/>
   <frame tileid="508" duration="250"/>
   <frame tileid="509" duration="250"/>
  </animation>
 </tile>
 <tile id="511" type="noodle_house/noodle_rack" x="219" y="107" width="46" height="40">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="34" width="46" height="6"/>
  </objectgroup>
 </tile>
 <tile id="512" type="noodle_house/sink" x="0" y="154" width="44" height="40">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="22" width="44" height="18"/>
  </objectgroup>
 </tile>
 <tile id="513" type="noodle_house/pot_0" x="45" y="154" width="36" height="38">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="28" height="12"/>
  </objectgroup>
  <animation>
   <frame tileid="513" duration="250"/>
   <frame tileid="514" duration="250"/>
   <frame tileid="515" duration="250"/>
   <frame tileid="516" duration="250"/>
  </animation>
 </tile>
 <tile id="514" type="noodle_house/pot_1" x="82" y="154" width="36" height="38">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="28" height="12"/>
  </objectgroup>
  <animation>
   <frame tileid="514" duration="250"/>
   <frame tileid="515" duration="250"/>
   <frame tileid="516" duration="250"/>
   <frame tileid="513" duration="250"/>
  </animation>
 </tile>
 <tile id="515" type="noodle_house/pot_2" x="119" y="154" width="36" height="38">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="28" height="12"/>
  </objectgroup>
  <animation>
   <frame tileid="515" duration="250"/>
   <frame tileid="516" duration="250"/>
   <frame tileid="513" duration="250"/>
   <frame tileid="514" duration="250"/>
  </animation>
 </tile>
 <tile id="516" type="noodle_house/pot_3" x="156" y="154" width="36" height="38">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="28" height="12"/>
  </objectgroup>
  <animation>
   <frame tileid="516" duration="250"/>
   <frame tileid="513" duration="250"/>
   <frame tileid="514" duration="250"/>
   <frame tileid="515" duration="250"/>
  </animation>
 </tile>
 <tile id="517" type="noodle_house/cutting_table" x="193" y="154" width="60" height="38">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="20" width="60" height="18"/>
  </objectgroup>
 </tile>
 <tile id="518" type="noodle_house/kneading_table" x="0" y="195" width="60" height="36">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="18" width="60" height="18"/>
  </objectgroup>
 </tile>
 <tile id="519" type="noodle_house/bowl_shelf" x="61" y="195" width="48" height="34">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="24" width="48" height="10"/>
  </objectgroup>
 </tile>
 <tile id="520" type="noodle_house/kitchen_wall" x="110" y="195" width="16" height="32">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="32"/>
  </objectgroup>
 </tile>
 <tile id="521" type="noodle_house/kitchen_hatch" x="127" y="195" width="48" height="32">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="48" height="32"/>
  </objectgroup>
 </tile>
 <tile id="522" type="noodle_house/flour_large" x="176" y="195" width="58" height="30">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="523" type="noodle_house/long_table" x="0" y="232" width="80" height="30">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="14" width="80" height="16"/>
  </objectgroup>
 </tile>
 <tile id="524" type="noodle_house/counter_left" x="81" y="232" width="16" height="28">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="16" height="18"/>
  </objectgroup>
 </tile>
 <tile id="525" type="noodle_house/counter_middle" x="98" y="232" width="16" height="28">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="16" height="18"/>
  </objectgroup>
 </tile>
 <tile id="526" type="noodle_house/counter_right" x="115" y="232" width="16" height="28">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="16" height="18"/>
  </objectgroup>
 </tile>
 <tile id="527" type="noodle_house/menu_board" x="132" y="232" width="88" height="26">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="528" type="noodle_house/open_sign" x="221" y="232" width="54" height="25">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="529" type="noodle_house/inner_noren" x="0" y="263" width="44" height="22">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="530" type="noodle_house/menu_strip" x="45" y="263" width="8" height="14">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="531" type="noodle_house/flour_sack" x="54" y="263" width="14" height="14">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="8" width="14" height="6"/>
  </objectgroup>
 </tile>
 <tile id="532" type="noodle_house/bowl_stack" x="69" y="263" width="12" height="14">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="9" width="12" height="5"/>
  </objectgroup>
 </tile>
 <tile id="533" type="noodle_house/cash_register" x="82" y="263" width="16" height="14">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="534" type="noodle_house/flour_sack_open" x="99" y="263" width="14" height="12">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="14" height="6"/>
  </objectgroup>
 </tile>
 <tile id="535" type="noodle_house/flour_small" x="114" y="263" width="26" height="12">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="536" type="noodle_house/tea_urn" x="141" y="263" width="12" height="12">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="537" type="noodle_house/udon_bowl" x="154" y="263" width="12" height="11">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="538" type="noodle_house/stool" x="167" y="263" width="12" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="4" width="10" height="5"/>
  </objectgroup>
 </tile>
 <tile id="539" type="noodle_house/flour_steps" x="180" y="263" width="7" height="8">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="540" type="noodle_house/toppings" x="188" y="263" width="26" height="8">
  <image source="../../Sprites/noodle_house.png" width="275" height="285"/>
 </tile>
 <tile id="541" type="plane/partition" x="0" y="0" width="14" height="52">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="0" width="10" height="52"/>
  </objectgroup>
 </tile>
 <tile id="542" type="plane/partition_curtain" x="15" y="0" width="14" height="52">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="0" width="10" height="52"/>
  </objectgroup>
 </tile>
 <tile id="543" type="plane/cabin_wall" x="30" y="0" width="16" height="48">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="544" type="plane/cabin_window_day" x="47" y="0" width="16" height="48">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="545" type="plane/cabin_window_sunset" x="64" y="0" width="16" height="48">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="546" type="plane/cabin_window_night" x="81" y="0" width="16" height="48">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="547" type="plane/cabin_window_islands" x="98" y="0" width="16" height="48">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="548" type="plane/cabin_window_shade" x="115" y="0" width="16" height="48">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="549" type="plane/cabin_window_open" x="132" y="0" width="16" height="48">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="550" type="plane/cabin_door" x="149" y="0" width="26" height="44">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="26" height="44"/>
  </objectgroup>
 </tile>
 <tile id="551" type="plane/seat_back" x="176" y="0" width="22" height="26">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="20" width="17" height="6"/>
  </objectgroup>
 </tile>
 <tile id="552" type="plane/seat" x="199" y="0" width="24" height="24">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="16" width="17" height="8"/>
  </objectgroup>
 </tile>
 <tile id="553" type="plane/seat_front" x="224" y="0" width="24" height="24">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="554" type="plane/seat_red" x="0" y="53" width="24" height="24">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="16" width="17" height="8"/>
  </objectgroup>
 </tile>
 <tile id="555" type="plane/seat_red_front" x="25" y="53" width="24" height="24">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="556" type="plane/drink_trolley" x="50" y="53" width="22" height="18">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="13" width="22" height="5"/>
  </objectgroup>
 </tile>
 <tile id="557" type="plane/cabin_floor" x="73" y="53" width="16" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="558" type="plane/cabin_floor_mark" x="90" y="53" width="16" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="559" type="plane/aisle" x="107" y="53" width="16" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="560" type="plane/aisle_mark" x="124" y="53" width="16" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="561" type="plane/aisle_lights" x="141" y="53" width="16" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="562" type="plane/cabin_edge" x="158" y="53" width="16" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="16"/>
  </objectgroup>
 </tile>
 <tile id="563" type="plane/sky_strip_day" x="0" y="78" width="96" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="564" type="plane/sky_strip_night" x="97" y="78" width="96" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="565" type="plane/sky_strip_islands" x="0" y="95" width="96" height="16">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="566" type="plane/bin_closed" x="97" y="95" width="32" height="14">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="567" type="plane/bin_open" x="130" y="95" width="32" height="14">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="568" type="plane/belt_sign_on" x="163" y="95" width="14" height="7">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="569" type="plane/belt_sign_off" x="178" y="95" width="14" height="7">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="570" type="plane/tray_water" x="193" y="95" width="13" height="6">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="571" type="plane/pillow" x="207" y="95" width="12" height="6">
  <image source="../../Sprites/plane.png" width="248" height="111"/>
 </tile>
 <tile id="572" type="pottery/climbing_kiln" x="0" y="0" width="186" height="106">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="54" width="186" height="52"/>
  </objectgroup>
 </tile>
 <tile id="573" type="pottery/workshop" x="187" y="0" width="132" height="96">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="11" y="56" width="108" height="40"/>
  </objectgroup>
 </tile>
 <tile id="574" type="pottery/brick_chimney" x="0" y="107" width="23" height="91">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="83" width="23" height="8"/>
  </objectgroup>
 </tile>
 <tile id="575" type="pottery/kiln_mouth_0" x="24" y="107" width="58" height="54">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="32" width="56" height="22"/>
  </objectgroup>
  <animation>
   <frame tileid="575" duration="125"/>
   <frame tileid="576" duration="125"/>
   <frame tileid="577" duration="125"/>
   <frame tileid="578" duration="125"/>
  </animation>
 </tile>
 <tile id="576" type="pottery/kiln_mouth_1" x="83" y="107" width="58" height="54">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="32" width="56" height="22"/>
  </objectgroup>
  <animation>
   <frame tileid="576" duration="125"/>
   <frame tileid="577" duration="125"/>
   <frame tileid="578" duration="125"/>
   <frame tileid="575" duration="125"/>
  </animation>
 </tile>
 <tile id="577" type="pottery/kiln_mouth_2" x="142" y="107" width="58" height="54">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="32" width="56" height="22"/>
  </objectgroup>
  <animation>
   <frame tileid="577" duration="125"/>
   <frame tileid="578" duration="125"/>
   <frame tileid="575" duration="125"/>
   <frame tileid="576" duration="125"/>
  </animation>
 </tile>
 <tile id="578" type="pottery/kiln_mouth_3" x="201" y="107" width="58" height="54">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="32" width="56" height="22"/>
  </objectgroup>
  <animation>
   <frame tileid="578" duration="125"/>
   <frame tileid="575" duration="125"/>
   <frame tileid="576" duration="125"/>
   <frame tileid="577" duration="125"/>
  </animation>
 </tile>
 <tile id="579" type="pottery/pot_shelf" x="260" y="107" width="66" height="48">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="40" width="66" height="8"/>
  </objectgroup>
 </tile>
 <tile id="580" type="pottery/workshop_wall" x="0" y="199" width="16" height="48">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="581" type="pottery/wheel_0" x="17" y="199" width="44" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="36" height="14"/>
  </objectgroup>
  <animation>
   <frame tileid="581" duration="125"/>
   <frame tileid="582" duration="125"/>
   <frame tileid="583" duration="125"/>
   <frame tileid="584" duration="125"/>
  </animation>
 </tile>
 <tile id="582" type="pottery/wheel_1" x="62" y="199" width="44" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="36" height="14"/>
  </objectgroup>
  <animation>
   <frame tileid="582" duration="125"/>
   <frame tileid="583" duration="125"/>
   <frame tileid="584" duration="125"/>
   <frame tileid="581" duration="125"/>
  </animation>
 </tile>
 <tile id="583" type="pottery/wheel_2" x="107" y="199" width="44" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="36" height="14"/>
  </objectgroup>
  <animation>
   <frame tileid="583" duration="125"/>
   <frame tileid="584" duration="125"/>
   <frame tileid="581" duration="125"/>
   <frame tileid="582" duration="125"/>
  </animation>
 </tile>
 <tile id="584" type="pottery/wheel_3" x="152" y="199" width="44" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="36" height="14"/>
  </objectgroup>
  <animation>
   <frame tileid="584" duration="125"/>
   <frame tileid="581" duration="125"/>
   <frame tileid="582" duration="125"/>
   <frame tileid="583" duration="125"/>
  </animation>
 </tile>
 <tile id="585" type="pottery/tool_table" x="197" y="199" width="60" height="30">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="60" height="14"/>
  </objectgroup>
 </tile>
 <tile id="586" type="pottery/fire_wood" x="258" y="199" width="38" height="23">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="17" width="38" height="6"/>
  </objectgroup>
 </tile>
 <tile id="587" type="pottery/big_jar" x="297" y="199" width="16" height="16">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="11" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="588" type="pottery/big_jar_dark" x="314" y="199" width="16" height="16">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="11" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="589" type="pottery/clay_heap" x="0" y="248" width="20" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="4" width="20" height="5"/>
  </objectgroup>
 </tile>
 <tile id="590" type="pottery/clay_plate_raw" x="21" y="248" width="14" height="7">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
 </tile>
 <tile id="591" type="pottery/clay_plate" x="36" y="248" width="14" height="7">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
 </tile>
 <tile id="592" type="pottery/clay_plate_hot" x="51" y="248" width="14" height="7">
  <image source="../../Sprites/pottery.png" width="330" height="257"/>
 </tile>
 <tile id="593" type="school/temple_hall" x="0" y="0" width="176" height="118">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="14" y="72" width="148" height="46"/>
  </objectgroup>
 </tile>
 <tile id="594" type="school/bell_tower" x="177" y="0" width="72" height="98">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="84" width="64" height="14"/>
  </objectgroup>
 </tile>
 <tile id="595" type="school/temple_gate" x="0" y="119" width="108" height="96">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="11" y="88" width="28" height="8"/>
   <object id="2" type="solid" x="69" y="88" width="28" height="8"/>
  </objectgroup>
 </tile>
 <tile id="596" type="school/leaf_stroke_1" x="109" y="119" width="64" height="64">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="597" type="school/leaf_stroke_2" x="174" y="119" width="64" height="64">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="598" type="school/leaf_stroke_3" x="239" y="119" width="64" height="64">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="599" type="school/leaf_stroke_4" x="0" y="216" width="64" height="64">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="600" type="school/leaf_tree" x="65" y="216" width="64" height="64">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="601" type="school/class_wall" x="130" y="216" width="16" height="48">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="602" type="school/class_wall_post" x="147" y="216" width="16" height="48">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="603" type="school/class_window" x="164" y="216" width="48" height="48">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="48" height="48"/>
  </objectgroup>
 </tile>
 <tile id="604" type="school/shoe_shelf" x="213" y="216" width="58" height="38">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="28" width="58" height="10"/>
  </objectgroup>
 </tile>
 <tile id="605" type="school/blackboard" x="0" y="281" width="104" height="36">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="606" type="school/blackboard_empty" x="105" y="281" width="104" height="36">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="607" type="school/teacher_desk" x="210" y="281" width="52" height="36">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="18" width="52" height="18"/>
  </objectgroup>
 </tile>
 <tile id="608" type="school/wall_map" x="263" y="281" width="40" height="30">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="609" type="school/leaves_loose" x="0" y="318" width="40" height="28">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="610" type="school/incense_burner" x="41" y="318" width="20" height="18">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="12" width="17" height="6"/>
  </objectgroup>
 </tile>
 <tile id="611" type="school/globe" x="62" y="318" width="14" height="16">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="12" width="8" height="4"/>
  </objectgroup>
 </tile>
 <tile id="612" type="school/broom" x="77" y="318" width="8" height="16">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="613" type="school/pupil_desk" x="86" y="318" width="22" height="13">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="22" height="7"/>
  </objectgroup>
 </tile>
 <tile id="614" type="school/pupil_chair" x="109" y="318" width="12" height="12">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="7" width="12" height="5"/>
  </objectgroup>
 </tile>
 <tile id="615" type="school/school_clock" x="122" y="318" width="12" height="11">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="616" type="school/bucket" x="135" y="318" width="12" height="10">
  <image source="../../Sprites/school.png" width="303" height="346"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="6" width="10" height="4"/>
  </objectgroup>
 </tile>
 <tile id="617" type="school/abacus" x="148" y="318" width="18" height="8">
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="618" type="school/leaf_pile" x="167" y="318" width="16" height="8">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/school.png" width="303" height="346"/>
 </tile>
 <tile id="619" type="shimane/great_shrine" x="0" y="0" width="200" height="128">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="15" y="78" width="170" height="50"/>
  </objectgroup>
 </tile>
 <tile id="620" type="shimane/tea_alcove" x="201" y="0" width="64" height="64">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="52" width="64" height="12"/>
  </objectgroup>
 </tile>
 <tile id="621" type="shimane/great_rope" x="0" y="129" width="196" height="60">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="622" type="shimane/mine_mouth" x="197" y="129" width="56" height="56">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="36" width="18" height="20"/>
   <object id="2" type="solid" x="38" y="36" width="18" height="20"/>
   <object id="3" type="solid" x="18" y="36" width="20" height="8"/>
  </objectgroup>
 </tile>
 <tile id="623" type="shimane/mine_wall" x="254" y="129" width="16" height="48">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="624" type="shimane/mine_wall_silver" x="271" y="129" width="16" height="48">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="625" type="shimane/cliff" x="288" y="129" width="32" height="44">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="32" height="44"/>
  </objectgroup>
 </tile>
 <tile id="626" type="shimane/horse_0" x="0" y="190" width="47" height="42">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="34" width="29" height="8"/>
  </objectgroup>
 </tile>
 <tile id="627" type="shimane/horse_grey_0" x="48" y="190" width="47" height="42">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="34" width="29" height="8"/>
  </objectgroup>
 </tile>
 <tile id="628" type="shimane/horse_1" x="96" y="190" width="47" height="30">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="22" width="44" height="8"/>
  </objectgroup>
 </tile>
 <tile id="629" type="shimane/horse_grey_1" x="144" y="190" width="47" height="30">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="22" width="44" height="8"/>
  </objectgroup>
 </tile>
 <tile id="630" type="shimane/mine_floor" x="192" y="190" width="16" height="16">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="631" type="shimane/tea_hearth" x="209" y="190" width="20" height="13">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="632" type="shimane/ore_cart" x="230" y="190" width="18" height="13">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="8" width="14" height="5"/>
  </objectgroup>
 </tile>
 <tile id="633" type="shimane/god_cushion" x="249" y="190" width="20" height="12">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="634" type="shimane/mine_lamp" x="270" y="190" width="8" height="10">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="635" type="shimane/tea_tray" x="279" y="190" width="18" height="8">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="636" type="shrine/main_hall" x="0" y="0" width="204" height="134">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="15" y="84" width="174" height="50"/>
  </objectgroup>
 </tile>
 <tile id="637" type="shrine/singing_pot_0" x="205" y="0" width="68" height="76">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="52" width="60" height="24"/>
  </objectgroup>
  <animation>
   <frame tileid="637" duration="250"/>
   <frame tileid="638" duration="250"/>
   <frame tileid="639" duration="250"/>
   <frame tileid="640" duration="250"/>
  </animation>
 </tile>
 <tile id="638" type="shrine/singing_pot_1" x="0" y="135" width="68" height="76">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="52" width="60" height="24"/>
  </objectgroup>
  <animation>
   <frame tileid="638" duration="250"/>
   <frame tileid="639" duration="250"/>
   <frame tileid="640" duration="250"/>
   <frame tileid="637" duration="250"/>
  </animation>
 </tile>
 <tile id="639" type="shrine/singing_pot_2" x="69" y="135" width="68" height="76">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="52" width="60" height="24"/>
  </objectgroup>
  <animation>
   <frame tileid="639" duration="250"/>
   <frame tileid="640" duration="250"/>
   <frame tileid="637" duration="250"/>
   <frame tileid="638" duration="250"/>
  </animation>
 </tile>
 <tile id="640" type="shrine/singing_pot_3" x="138" y="135" width="68" height="76">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="52" width="60" height="24"/>
  </objectgroup>
  <animation>
   <frame tileid="640" duration="250"/>
   <frame tileid="637" duration="250"/>
   <frame tileid="638" duration="250"/>
   <frame tileid="639" duration="250"/>
  </animation>
 </tile>
 <tile id="641" type="shrine/hand_water" x="207" y="135" width="84" height="74">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="60" width="48" height="14"/>
   <object id="2" type="solid" x="5" y="68" width="8" height="6"/>
   <object id="3" type="solid" x="71" y="68" width="8" height="6"/>
  </objectgroup>
 </tile>
 <tile id="642" type="shrine/corridor_side" x="0" y="212" width="56" height="66">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="40" width="56" height="26"/>
  </objectgroup>
 </tile>
 <tile id="643" type="shrine/corridor_frame" x="57" y="212" width="112" height="64">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="54" width="12" height="10"/>
   <object id="2" type="solid" x="100" y="54" width="12" height="10"/>
  </objectgroup>
 </tile>
 <tile id="644" type="shrine/singing_pot_hum" x="170" y="212" width="76" height="62">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="38" width="60" height="24"/>
  </objectgroup>
 </tile>
 <tile id="645" type="shrine/ginkgo" x="247" y="212" width="48" height="56">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="50" width="12" height="6"/>
  </objectgroup>
 </tile>
 <tile id="646" type="shrine/pot_hall_wall" x="296" y="212" width="16" height="48">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="647" type="shrine/pot_hall_window" x="313" y="212" width="16" height="48">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="648" type="shrine/wish_boards" x="0" y="279" width="70" height="46">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="40" width="62" height="6"/>
  </objectgroup>
 </tile>
 <tile id="649" type="shrine/corridor_beam" x="71" y="279" width="128" height="30">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
 </tile>
 <tile id="650" type="shrine/straw_rope" x="200" y="279" width="64" height="23">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
 </tile>
 <tile id="651" type="shrine/fortune_papers" x="265" y="279" width="38" height="20">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="16" width="36" height="4"/>
  </objectgroup>
 </tile>
 <tile id="652" type="shrine/corridor_rail" x="304" y="279" width="12" height="16">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="12" height="16"/>
  </objectgroup>
 </tile>
 <tile id="653" type="shrine/corridor_floor" x="0" y="326" width="16" height="16">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
 </tile>
 <tile id="654" type="shrine/corridor_step" x="17" y="326" width="16" height="16">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
 </tile>
 <tile id="655" type="shrine/offering_box" x="34" y="326" width="30" height="15">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="7" width="30" height="8"/>
  </objectgroup>
 </tile>
 <tile id="656" type="shrine/fallen_leaves" x="65" y="326" width="16" height="8">
  <image source="../../Sprites/shrine.png" width="329" height="342"/>
 </tile>
 <tile id="657" type="signs_doors/wall_garden_end" x="0" y="0" width="10" height="40">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="28" width="10" height="12"/>
  </objectgroup>
 </tile>
 <tile id="658" type="signs_doors/notice_board" x="11" y="0" width="44" height="36">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="31" width="38" height="5"/>
  </objectgroup>
 </tile>
 <tile id="659" type="signs_doors/door_wood" x="56" y="0" width="24" height="36">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="24" height="36"/>
  </objectgroup>
 </tile>
 <tile id="660" type="signs_doors/door_wood_open" x="81" y="0" width="24" height="36">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="8" height="36"/>
   <object id="2" type="solid" x="21" y="0" width="3" height="36"/>
   <object id="3" type="solid" x="0" y="0" width="24" height="8"/>
  </objectgroup>
 </tile>
 <tile id="661" type="signs_doors/door_red" x="106" y="0" width="24" height="36">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="24" height="36"/>
  </objectgroup>
 </tile>
 <tile id="662" type="signs_doors/door_red_open" x="131" y="0" width="24" height="36">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="8" height="36"/>
   <object id="2" type="solid" x="21" y="0" width="3" height="36"/>
   <object id="3" type="solid" x="0" y="0" width="24" height="8"/>
  </objectgroup>
 </tile>
 <tile id="663" type="signs_doors/door_paper" x="156" y="0" width="34" height="36">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="34" height="36"/>
  </objectgroup>
 </tile>
 <tile id="664" type="signs_doors/door_paper_open" x="191" y="0" width="34" height="36">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="2" height="36"/>
   <object id="2" type="solid" x="17" y="0" width="17" height="36"/>
   <object id="3" type="solid" x="0" y="0" width="34" height="8"/>
  </objectgroup>
 </tile>
 <tile id="665" type="signs_doors/door_iron" x="226" y="0" width="24" height="36">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="24" height="36"/>
  </objectgroup>
 </tile>
 <tile id="666" type="signs_doors/door_iron_open" x="251" y="0" width="24" height="36">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="8" height="36"/>
   <object id="2" type="solid" x="21" y="0" width="3" height="36"/>
   <object id="3" type="solid" x="0" y="0" width="24" height="8"/>
  </objectgroup>
 </tile>
 <tile id="667" type="signs_doors/wall_garden_across" x="276" y="0" width="16" height="34">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="22" width="16" height="12"/>
  </objectgroup>
 </tile>
 <tile id="668" type="signs_doors/arrow_wood_right" x="0" y="41" width="26" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="11" y="25" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="669" type="signs_doors/arrow_wood_left" x="27" y="41" width="26" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="11" y="25" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="670" type="signs_doors/arrow_wood_up" x="54" y="41" width="21" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="671" type="signs_doors/arrow_wood_down" x="76" y="41" width="21" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="672" type="signs_doors/arrow_blue_right" x="98" y="41" width="26" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="11" y="25" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="673" type="signs_doors/arrow_blue_left" x="125" y="41" width="26" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="11" y="25" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="674" type="signs_doors/arrow_blue_up" x="152" y="41" width="21" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="675" type="signs_doors/arrow_blue_down" x="174" y="41" width="21" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="25" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="676" type="signs_doors/steps_wood" x="196" y="41" width="32" height="24">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="677" type="signs_doors/steps_stone" x="229" y="41" width="32" height="24">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="678" type="signs_doors/fence_iron_end" x="262" y="41" width="10" height="24">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="18" width="10" height="6"/>
  </objectgroup>
 </tile>
 <tile id="679" type="signs_doors/hedge_across" x="273" y="41" width="16" height="24">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="16" height="14"/>
  </objectgroup>
 </tile>
 <tile id="680" type="signs_doors/hedge_end" x="290" y="41" width="9" height="24">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="9" height="14"/>
  </objectgroup>
 </tile>
 <tile id="681" type="signs_doors/fence_bamboo_end" x="0" y="71" width="8" height="22">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="8" height="6"/>
  </objectgroup>
 </tile>
 <tile id="682" type="signs_doors/fence_wood_across" x="9" y="71" width="16" height="20">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="14" width="16" height="6"/>
  </objectgroup>
 </tile>
 <tile id="683" type="signs_doors/fence_wood_end" x="26" y="71" width="13" height="20">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="14" width="13" height="6"/>
  </objectgroup>
 </tile>
 <tile id="684" type="signs_doors/fence_bamboo_across" x="40" y="71" width="16" height="18">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="12" width="16" height="6"/>
  </objectgroup>
 </tile>
 <tile id="685" type="signs_doors/fence_iron_across" x="57" y="71" width="16" height="18">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="13" width="16" height="5"/>
  </objectgroup>
 </tile>
 <tile id="686" type="signs_doors/ground_arrow_right" x="74" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="687" type="signs_doors/ground_arrow_left" x="91" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="688" type="signs_doors/ground_arrow_up" x="108" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="689" type="signs_doors/ground_arrow_down" x="125" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="690" type="signs_doors/spin_right_0" x="142" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="690" duration="250"/>
   <frame tileid="691" duration="250"/>
  </animation>
 </tile>
 <tile id="691" type="signs_doors/spin_right_1" x="159" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="691" duration="250"/>
   <frame tileid="690" duration="250"/>
  </animation>
 </tile>
 <tile id="692" type="signs_doors/spin_left_0" x="176" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="692" duration="250"/>
   <frame tileid="693" duration="250"/>
  </animation>
 </tile>
 <tile id="693" type="signs_doors/spin_left_1" x="193" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="693" duration="250"/>
   <frame tileid="692" duration="250"/>
  </animation>
 </tile>
 <tile id="694" type="signs_doors/spin_up_0" x="210" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="694" duration="250"/>
   <frame tileid="695" duration="250"/>
  </animation>
 </tile>
 <tile id="695" type="signs_doors/spin_up_1" x="227" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="695" duration="250"/>
   <frame tileid="694" duration="250"/>
  </animation>
 </tile>
 <tile id="696" type="signs_doors/spin_down_0" x="244" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="696" duration="250"/>
   <frame tileid="697" duration="250"/>
  </animation>
 </tile>
 <tile id="697" type="signs_doors/spin_down_1" x="261" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="697" duration="250"/>
   <frame tileid="696" duration="250"/>
  </animation>
 </tile>
 <tile id="698" type="signs_doors/spin_turn_0" x="278" y="71" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="698" duration="250"/>
   <frame tileid="699" duration="250"/>
   <frame tileid="700" duration="250"/>
   <frame tileid="701" duration="250"/>
  </animation>
 </tile>
 <tile id="699" type="signs_doors/spin_turn_1" x="0" y="94" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="699" duration="250"/>
   <frame tileid="700" duration="250"/>
   <frame tileid="701" duration="250"/>
   <frame tileid="698" duration="250"/>
  </animation>
 </tile>
 <tile id="700" type="signs_doors/spin_turn_2" x="17" y="94" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="700" duration="250"/>
   <frame tileid="701" duration="250"/>
   <frame tileid="698" duration="250"/>
   <frame tileid="699" duration="250"/>
  </animation>
 </tile>
 <tile id="701" type="signs_doors/spin_turn_3" x="34" y="94" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <animation>
   <frame tileid="701" duration="250"/>
   <frame tileid="698" duration="250"/>
   <frame tileid="699" duration="250"/>
   <frame tileid="700" duration="250"/>
  </animation>
 </tile>
 <tile id="702" type="signs_doors/spin_stop" x="51" y="94" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="703" type="signs_doors/ladder_top" x="68" y="94" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="704" type="signs_doors/ladder" x="85" y="94" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="705" type="signs_doors/ladder_iron_top" x="102" y="94" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="706" type="signs_doors/ladder_iron" x="119" y="94" width="16" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="707" type="signs_doors/fence_wood_down" x="136" y="94" width="8" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="8" height="16"/>
  </objectgroup>
 </tile>
 <tile id="708" type="signs_doors/fence_bamboo_down" x="145" y="94" width="8" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="8" height="16"/>
  </objectgroup>
 </tile>
 <tile id="709" type="signs_doors/fence_iron_down" x="154" y="94" width="6" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="6" height="16"/>
  </objectgroup>
 </tile>
 <tile id="710" type="signs_doors/wall_garden_down" x="161" y="94" width="18" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="18" height="16"/>
  </objectgroup>
 </tile>
 <tile id="711" type="signs_doors/hedge_down" x="180" y="94" width="18" height="16">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="18" height="16"/>
  </objectgroup>
 </tile>
 <tile id="712" type="signs_doors/sign_blank" x="199" y="94" width="24" height="14">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="10" width="18" height="4"/>
  </objectgroup>
 </tile>
 <tile id="713" type="signs_doors/door_mat" x="224" y="94" width="20" height="5">
  <image source="../../Sprites/signs_doors.png" width="299" height="110"/>
 </tile>
 <tile id="714" type="station/floor_compass" x="0" y="0" width="96" height="96">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="715" type="station/peach_boy_statue" x="97" y="0" width="56" height="74">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="62" width="56" height="12"/>
  </objectgroup>
 </tile>
 <tile id="716" type="station/canopy_post" x="154" y="0" width="22" height="60">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="54" width="10" height="6"/>
  </objectgroup>
 </tile>
 <tile id="717" type="station/kiosk" x="177" y="0" width="72" height="60">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="38" width="72" height="22"/>
  </objectgroup>
 </tile>
 <tile id="718" type="station/sea_train_head" x="0" y="97" width="112" height="56">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="30"/>
  </objectgroup>
 </tile>
 <tile id="719" type="station/sea_train_car" x="113" y="97" width="112" height="56">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="30"/>
  </objectgroup>
 </tile>
 <tile id="720" type="station/sea_train_car_open" x="0" y="154" width="112" height="56">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="30"/>
  </objectgroup>
 </tile>
 <tile id="721" type="station/red_train_head" x="113" y="154" width="112" height="56">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="30"/>
  </objectgroup>
 </tile>
 <tile id="722" type="station/red_train_car" x="0" y="211" width="112" height="56">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="30"/>
  </objectgroup>
 </tile>
 <tile id="723" type="station/yellow_train_head" x="113" y="211" width="112" height="56">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="30"/>
  </objectgroup>
 </tile>
 <tile id="724" type="station/yellow_train_car_open" x="0" y="268" width="112" height="56">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="112" height="30"/>
  </objectgroup>
 </tile>
 <tile id="725" type="station/ticket_machine" x="113" y="268" width="30" height="42">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="32" width="30" height="10"/>
  </objectgroup>
 </tile>
 <tile id="726" type="station/station_board_takamatsu" x="144" y="268" width="84" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="36" width="64" height="4"/>
  </objectgroup>
 </tile>
 <tile id="727" type="station/station_board_okayama" x="229" y="268" width="84" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="36" width="64" height="4"/>
  </objectgroup>
 </tile>
 <tile id="728" type="station/station_board_kurashiki" x="0" y="325" width="84" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="36" width="64" height="4"/>
  </objectgroup>
 </tile>
 <tile id="729" type="station/station_board_kotohira" x="85" y="325" width="84" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="36" width="64" height="4"/>
  </objectgroup>
 </tile>
 <tile id="730" type="station/station_board_blank" x="170" y="325" width="84" height="40">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="36" width="64" height="4"/>
  </objectgroup>
 </tile>
 <tile id="731" type="station/stairs_down" x="255" y="325" width="48" height="40">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="4" height="40"/>
   <object id="2" type="solid" x="44" y="0" width="4" height="40"/>
   <object id="3" type="solid" x="0" y="0" width="48" height="4"/>
  </objectgroup>
 </tile>
 <tile id="732" type="station/lockers" x="0" y="366" width="46" height="36">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="46" height="10"/>
  </objectgroup>
 </tile>
 <tile id="733" type="station/track" x="47" y="366" width="16" height="32">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="32"/>
  </objectgroup>
 </tile>
 <tile id="734" type="station/track_end" x="64" y="366" width="30" height="32">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="4" width="24" height="24"/>
  </objectgroup>
 </tile>
 <tile id="735" type="station/station_clock" x="95" y="366" width="30" height="30">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="736" type="station/ticket_gate" x="126" y="366" width="40" height="30">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="40" height="14"/>
  </objectgroup>
 </tile>
 <tile id="737" type="station/ticket_gate_open" x="167" y="366" width="40" height="30">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="16" width="12" height="14"/>
   <object id="2" type="solid" x="28" y="16" width="12" height="14"/>
  </objectgroup>
 </tile>
 <tile id="738" type="station/snack_machine" x="208" y="366" width="18" height="27">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="22" width="18" height="5"/>
  </objectgroup>
 </tile>
 <tile id="739" type="station/platform_edge" x="227" y="366" width="16" height="24">
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="15" width="16" height="9"/>
  </objectgroup>
 </tile>
 <tile id="740" type="station/canopy" x="244" y="366" width="64" height="22">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="741" type="station/platform_1" x="309" y="366" width="20" height="22">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="742" type="station/platform_2" x="0" y="403" width="20" height="22">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="743" type="station/platform_3" x="21" y="403" width="20" height="22">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="744" type="station/platform_4" x="42" y="403" width="20" height="22">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="745" type="station/platform_floor" x="63" y="403" width="16" height="16">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="746" type="station/platform_edge_near" x="80" y="403" width="16" height="16">
  <image source="../../Sprites/station.png" width="329" height="425"/>
 </tile>
 <tile id="747" type="station/platform_bench" x="97" y="403" width="30" height="11">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="6" width="30" height="5"/>
  </objectgroup>
 </tile>
 <tile id="748" type="station/pigeon_fat_0" x="128" y="403" width="14" height="11">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="748" duration="700"/>
   <frame tileid="748" duration="700"/>
   <frame tileid="749" duration="700"/>
  </animation>
 </tile>
 <tile id="749" type="station/pigeon_fat_1" x="143" y="403" width="14" height="11">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="749" duration="700"/>
   <frame tileid="748" duration="700"/>
   <frame tileid="748" duration="700"/>
  </animation>
 </tile>
 <tile id="750" type="station/pigeon_grey_0" x="158" y="403" width="11" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="750" duration="700"/>
   <frame tileid="750" duration="700"/>
   <frame tileid="751" duration="700"/>
  </animation>
 </tile>
 <tile id="751" type="station/pigeon_grey_1" x="170" y="403" width="11" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="751" duration="700"/>
   <frame tileid="750" duration="700"/>
   <frame tileid="750" duration="700"/>
  </animation>
 </tile>
 <tile id="752" type="station/pigeon_white_0" x="182" y="403" width="11" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="752" duration="700"/>
   <frame tileid="752" duration="700"/>
   <frame tileid="753" duration="700"/>
  </animation>
 </tile>
 <tile id="753" type="station/pigeon_white_1" x="194" y="403" width="11" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="753" duration="700"/>
   <frame tileid="752" duration="700"/>
   <frame tileid="752" duration="700"/>
  </animation>
 </tile>
 <tile id="754" type="station/pigeon_brown_0" x="206" y="403" width="11" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="754" duration="700"/>
   <frame tileid="754" duration="700"/>
   <frame tileid="755" duration="700"/>
  </animation>
 </tile>
 <tile id="755" type="station/pigeon_brown_1" x="218" y="403" width="11" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="755" duration="700"/>
   <frame tileid="754" duration="700"/>
   <frame tileid="754" duration="700"/>
  </animation>
 </tile>
 <tile id="756" type="station/pigeon_dark_0" x="230" y="403" width="11" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="756" duration="700"/>
   <frame tileid="756" duration="700"/>
   <frame tileid="757" duration="700"/>
  </animation>
 </tile>
 <tile id="757" type="station/pigeon_dark_1" x="242" y="403" width="11" height="9">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/station.png" width="329" height="425"/>
  <animation>
   <frame tileid="757" duration="700"/>
   <frame tileid="756" duration="700"/>
   <frame tileid="756" duration="700"/>
  </animation>
 </tile>
 <tile id="758" type="tottori/post_storehouse" x="0" y="0" width="88" height="95">
  <properties>
   <property name="shadow" value="wall"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="49" width="74" height="46"/>
  </objectgroup>
 </tile>
 <tile id="759" type="tottori/hot_spring_0" x="89" y="0" width="88" height="66">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="28" width="86" height="36"/>
  </objectgroup>
  <animation>
   <frame tileid="759" duration="333"/>
   <frame tileid="760" duration="333"/>
   <frame tileid="761" duration="333"/>
   <frame tileid="762" duration="333"/>
  </animation>
 </tile>
 <tile id="760" type="tottori/hot_spring_1" x="178" y="0" width="88" height="66">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="28" width="86" height="36"/>
  </objectgroup>
  <animation>
   <frame tileid="760" duration="333"/>
   <frame tileid="761" duration="333"/>
   <frame tileid="762" duration="333"/>
   <frame tileid="759" duration="333"/>
  </animation>
 </tile>
 <tile id="761" type="tottori/hot_spring_2" x="0" y="96" width="88" height="66">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="28" width="86" height="36"/>
  </objectgroup>
  <animation>
   <frame tileid="761" duration="333"/>
   <frame tileid="762" duration="333"/>
   <frame tileid="759" duration="333"/>
   <frame tileid="760" duration="333"/>
  </animation>
 </tile>
 <tile id="762" type="tottori/hot_spring_3" x="89" y="96" width="88" height="66">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="28" width="86" height="36"/>
  </objectgroup>
  <animation>
   <frame tileid="762" duration="333"/>
   <frame tileid="759" duration="333"/>
   <frame tileid="760" duration="333"/>
   <frame tileid="761" duration="333"/>
  </animation>
 </tile>
 <tile id="763" type="tottori/pear_tree" x="178" y="96" width="48" height="56">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="50" width="12" height="6"/>
  </objectgroup>
 </tile>
 <tile id="764" type="tottori/mail_shelf" x="227" y="96" width="66" height="46">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="36" width="66" height="10"/>
  </objectgroup>
 </tile>
 <tile id="765" type="tottori/camel_0" x="0" y="163" width="48" height="45">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="37" width="29" height="8"/>
  </objectgroup>
 </tile>
 <tile id="766" type="tottori/camel_1" x="49" y="163" width="48" height="34">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="39" height="8"/>
  </objectgroup>
 </tile>
 <tile id="767" type="tottori/cow_black" x="98" y="163" width="47" height="33">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="25" width="31" height="8"/>
  </objectgroup>
 </tile>
 <tile id="768" type="tottori/cow_brown" x="146" y="163" width="47" height="33">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="25" width="31" height="8"/>
  </objectgroup>
 </tile>
 <tile id="769" type="tottori/calf" x="194" y="163" width="29" height="23">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="17" width="20" height="6"/>
  </objectgroup>
 </tile>
 <tile id="770" type="tottori/dune_ridge" x="224" y="163" width="64" height="22">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="771" type="tottori/dune_slide" x="289" y="163" width="16" height="16">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="772" type="tottori/milk_can" x="306" y="163" width="8" height="11">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="7" width="8" height="4"/>
  </objectgroup>
 </tile>
 <tile id="773" type="tottori/bag_frog" x="315" y="163" width="10" height="10">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="774" type="tottori/pear_bag" x="0" y="209" width="10" height="9">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="775" type="tottori/pear" x="11" y="209" width="10" height="9">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="776" type="tottori/bath_bucket" x="22" y="209" width="10" height="7">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="2000" type="town/pier_wide" x="48" y="25" width="58" height="64">
  <image source="../../Sprites/town.png" width="195" height="194"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="3" y="0" width="52" height="64"/>
  </objectgroup>
 </tile>
 <tile id="7000" type="backdrops_places/himeji_view" x="0" y="1800" width="320" height="180">
  <image source="../../Sprites/backdrops_places.png" width="320" height="1980"/>
 </tile>
 <tile id="11000" type="fields/scarecrow_navy" x="120" y="101" width="30" height="29">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/fields.png" width="323" height="235"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="12" y="25" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="11001" type="fields/umbrella_pole" x="120" y="131" width="24" height="32">
  <image source="../../Sprites/fields.png" width="323" height="235"/>
 </tile>
 <tile id="15000" type="hiroshima/hill_pagoda" x="0" y="264" width="72" height="104">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="10" y="78" width="52" height="26"/>
  </objectgroup>
 </tile>
 <tile id="15001" type="hiroshima/bridge_tower" x="73" y="264" width="128" height="92">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15002" type="hiroshima/bank" x="202" y="264" width="88" height="84">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="34" width="84" height="50"/>
  </objectgroup>
 </tile>
 <tile id="15003" type="hiroshima/post_office" x="0" y="369" width="88" height="84">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="34" width="84" height="50"/>
  </objectgroup>
 </tile>
 <tile id="15004" type="hiroshima/hospital" x="89" y="369" width="88" height="84">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="34" width="84" height="50"/>
  </objectgroup>
 </tile>
 <tile id="15005" type="hiroshima/hotel" x="178" y="369" width="88" height="84">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="34" width="84" height="50"/>
  </objectgroup>
 </tile>
 <tile id="15006" type="hiroshima/peace_dome" x="0" y="454" width="104" height="84">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="44" width="100" height="40"/>
  </objectgroup>
 </tile>
 <tile id="15007" type="hiroshima/sea_hall" x="105" y="454" width="143" height="80">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="36" width="139" height="44"/>
  </objectgroup>
 </tile>
 <tile id="15008" type="hiroshima/pancake_shop" x="0" y="539" width="112" height="78">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="34" width="104" height="44"/>
  </objectgroup>
 </tile>
 <tile id="15009" type="hiroshima/stall_maple" x="113" y="539" width="76" height="62">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="32" width="72" height="30"/>
  </objectgroup>
 </tile>
 <tile id="15010" type="hiroshima/tram_red" x="190" y="539" width="110" height="59">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="33" width="108" height="26"/>
  </objectgroup>
 </tile>
 <tile id="15011" type="hiroshima/sea_gallery" x="0" y="618" width="79" height="58">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="28" width="75" height="30"/>
  </objectgroup>
 </tile>
 <tile id="15012" type="hiroshima/bridge_deck" x="80" y="618" width="16" height="48">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="0" width="16" height="40"/>
  </objectgroup>
 </tile>
 <tile id="15013" type="hiroshima/cafe_table" x="97" y="618" width="44" height="46">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="40" width="42" height="6"/>
  </objectgroup>
 </tile>
 <tile id="15014" type="hiroshima/great_lemon" x="159" y="618" width="48" height="42">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="12" y="34" width="24" height="8"/>
  </objectgroup>
 </tile>
 <tile id="15015" type="hiroshima/board_onomichi" x="208" y="618" width="84" height="40">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="36" width="68" height="4"/>
  </objectgroup>
 </tile>
 <tile id="15016" type="hiroshima/tram_stop" x="293" y="618" width="18" height="40">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="36" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="15017" type="hiroshima/yacht" x="0" y="677" width="34" height="38">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15018" type="hiroshima/finish_line" x="35" y="677" width="8" height="36">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15019" type="hiroshima/swings" x="44" y="677" width="44" height="36">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="32" width="42" height="4"/>
  </objectgroup>
 </tile>
 <tile id="15020" type="hiroshima/week_board" x="89" y="677" width="122" height="34">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="30" width="110" height="4"/>
  </objectgroup>
 </tile>
 <tile id="15021" type="hiroshima/crane_strings" x="212" y="677" width="44" height="34">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="30" width="42" height="4"/>
  </objectgroup>
 </tile>
 <tile id="15022" type="hiroshima/laundry" x="257" y="677" width="56" height="30">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="26" width="5" height="4"/>
   <object id="2" type="solid" x="51" y="26" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="15023" type="hiroshima/helmet_rack" x="0" y="716" width="40" height="26">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="21" width="38" height="5"/>
  </objectgroup>
 </tile>
 <tile id="15024" type="hiroshima/mail_sack" x="41" y="716" width="16" height="15">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="10" width="14" height="5"/>
  </objectgroup>
 </tile>
 <tile id="15025" type="hiroshima/canoe" x="58" y="716" width="36" height="15">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15027" type="hiroshima/bridge_rail" x="112" y="716" width="16" height="12">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="8" width="16" height="4"/>
  </objectgroup>
 </tile>
 <tile id="15028" type="hiroshima/reading_cat" x="129" y="716" width="20" height="11">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15029" type="hiroshima/tide_pool" x="150" y="716" width="42" height="11">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15030" type="hiroshima/stone_cat_red" x="193" y="716" width="10" height="9">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15031" type="hiroshima/stone_cat_white" x="204" y="716" width="10" height="9">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15032" type="hiroshima/crab_0" x="215" y="716" width="9" height="5">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <animation>
   <frame tileid="15032" duration="500"/>
   <frame tileid="15033" duration="500"/>
  </animation>
 </tile>
 <tile id="15033" type="hiroshima/crab_1" x="225" y="716" width="9" height="5">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
  <animation>
   <frame tileid="15033" duration="500"/>
   <frame tileid="15032" duration="500"/>
  </animation>
 </tile>
 <tile id="15034" type="hiroshima/seaweed" x="235" y="716" width="12" height="4">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="15035" type="hiroshima/cycle_road" x="142" y="618" width="16" height="42">
  <image source="../../Sprites/hiroshima.png" width="315" height="742"/>
 </tile>
 <tile id="16000" type="hyogo/white_turret" x="0" y="329" width="84" height="112">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="78" width="80" height="34"/>
  </objectgroup>
 </tile>
 <tile id="16001" type="hyogo/department_store" x="85" y="329" width="112" height="112">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="66" width="108" height="46"/>
  </objectgroup>
 </tile>
 <tile id="16002" type="hyogo/bath_g" x="0" y="442" width="128" height="104">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="11" y="62" width="106" height="42"/>
  </objectgroup>
 </tile>
 <tile id="16003" type="hyogo/big_wheel" x="129" y="442" width="92" height="100">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="20" y="92" width="52" height="8"/>
  </objectgroup>
 </tile>
 <tile id="16004" type="hyogo/white_gate" x="0" y="547" width="112" height="92">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="82" width="34" height="10"/>
   <object id="2" type="solid" x="70" y="82" width="34" height="10"/>
  </objectgroup>
 </tile>
 <tile id="16005" type="hyogo/restaurant" x="113" y="547" width="112" height="84">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="44" width="104" height="40"/>
  </objectgroup>
 </tile>
 <tile id="16006" type="hyogo/bath_a" x="0" y="640" width="80" height="84">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="44" width="68" height="40"/>
  </objectgroup>
 </tile>
 <tile id="16007" type="hyogo/bath_b" x="81" y="640" width="80" height="84">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="44" width="68" height="40"/>
  </objectgroup>
 </tile>
 <tile id="16008" type="hyogo/bath_c" x="162" y="640" width="80" height="84">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="44" width="68" height="40"/>
  </objectgroup>
 </tile>
 <tile id="16009" type="hyogo/bath_d" x="0" y="725" width="80" height="84">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="44" width="68" height="40"/>
  </objectgroup>
 </tile>
 <tile id="16010" type="hyogo/bath_e" x="81" y="725" width="80" height="84">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="44" width="68" height="40"/>
  </objectgroup>
 </tile>
 <tile id="16011" type="hyogo/bath_f" x="162" y="725" width="80" height="84">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="44" width="68" height="40"/>
  </objectgroup>
 </tile>
 <tile id="16012" type="hyogo/arch_shut" x="0" y="810" width="64" height="64">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="34" width="64" height="30"/>
  </objectgroup>
 </tile>
 <tile id="16013" type="hyogo/arch_diner" x="65" y="810" width="64" height="64">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="34" width="64" height="30"/>
  </objectgroup>
 </tile>
 <tile id="16014" type="hyogo/arch_club" x="130" y="810" width="64" height="64">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="34" width="20" height="30"/>
   <object id="2" type="solid" x="44" y="34" width="20" height="30"/>
   <object id="3" type="solid" x="20" y="34" width="24" height="20"/>
  </objectgroup>
 </tile>
 <tile id="16015" type="hyogo/police_box" x="195" y="810" width="48" height="62">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="34" width="46" height="28"/>
  </objectgroup>
 </tile>
 <tile id="16016" type="hyogo/sea_museum" x="0" y="875" width="112" height="58">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="44" width="110" height="14"/>
  </objectgroup>
 </tile>
 <tile id="16018" type="hyogo/heron_banner" x="178" y="875" width="23" height="52">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="48" width="4" height="4"/>
  </objectgroup>
 </tile>
 <tile id="16019" type="hyogo/subway" x="202" y="875" width="64" height="52">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="26" width="56" height="26"/>
  </objectgroup>
 </tile>
 <tile id="16020" type="hyogo/traffic_light" x="0" y="934" width="26" height="52">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="48" width="4" height="4"/>
  </objectgroup>
 </tile>
 <tile id="16021" type="hyogo/club_wall" x="27" y="934" width="16" height="48">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="0" width="16" height="48"/>
  </objectgroup>
 </tile>
 <tile id="16022" type="hyogo/crab_sign" x="44" y="934" width="48" height="48">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="20" y="44" width="7" height="4"/>
  </objectgroup>
 </tile>
 <tile id="16023" type="hyogo/board_himeji" x="93" y="934" width="84" height="40">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="36" width="68" height="4"/>
  </objectgroup>
 </tile>
 <tile id="16024" type="hyogo/bottle_shelf" x="178" y="934" width="48" height="36">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
 </tile>
 <tile id="16025" type="hyogo/foot_bath_0" x="227" y="934" width="44" height="34">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="20" width="42" height="14"/>
  </objectgroup>
  <animation>
   <frame tileid="16025" duration="500"/>
   <frame tileid="16026" duration="500"/>
  </animation>
 </tile>
 <tile id="16026" type="hyogo/foot_bath_1" x="0" y="987" width="44" height="34">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="20" width="42" height="14"/>
  </objectgroup>
  <animation>
   <frame tileid="16026" duration="500"/>
   <frame tileid="16025" duration="500"/>
  </animation>
 </tile>
 <tile id="16027" type="hyogo/tripod" x="45" y="987" width="18" height="28">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="24" width="10" height="4"/>
  </objectgroup>
 </tile>
 <tile id="16028" type="hyogo/telephone" x="64" y="987" width="20" height="28">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="22" width="18" height="6"/>
  </objectgroup>
 </tile>
 <tile id="16029" type="hyogo/presents" x="85" y="987" width="56" height="28">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="18" width="54" height="10"/>
  </objectgroup>
 </tile>
 <tile id="16030" type="hyogo/white_wall" x="142" y="987" width="48" height="26">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="18" width="48" height="8"/>
  </objectgroup>
 </tile>
 <tile id="16031" type="hyogo/club_table" x="191" y="987" width="24" height="22">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="16" width="16" height="6"/>
  </objectgroup>
 </tile>
 <tile id="16032" type="hyogo/slippers" x="216" y="987" width="40" height="10">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
 </tile>
 <tile id="16033" type="hyogo/canal_bridge" x="0" y="1022" width="54" height="48">
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="7" y="0" width="40" height="48"/>
   <object id="2" type="solid" x="0" y="6" width="7" height="42"/>
   <object id="3" type="solid" x="47" y="6" width="7" height="42"/>
  </objectgroup>
 </tile>
 <tile id="16034" type="hyogo/chalk_board" x="256" y="0" width="14" height="14">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="14" height="4"/>
  </objectgroup>
 </tile>
 <tile id="16035" type="hyogo/chalk_board_written" x="256" y="15" width="14" height="14">
  <properties>
   <property name="shadow" value="small"/>
  </properties>
  <image source="../../Sprites/hyogo.png" width="277" height="1070"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="14" height="4"/>
  </objectgroup>
 </tile>
 <tile id="18000" type="mie/cedar" x="0" y="190" width="52" height="104">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="16" y="96" width="20" height="8"/>
  </objectgroup>
 </tile>
 <tile id="18001" type="mie/bell_shop" x="53" y="190" width="88" height="96">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="52" width="78" height="44"/>
  </objectgroup>
 </tile>
 <tile id="18002" type="mie/gift_shop" x="142" y="190" width="88" height="96">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="52" width="78" height="44"/>
  </objectgroup>
 </tile>
 <tile id="18003" type="mie/cider_shop" x="231" y="190" width="88" height="96">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="52" width="78" height="44"/>
  </objectgroup>
 </tile>
 <tile id="18004" type="mie/tea_shop" x="0" y="295" width="88" height="96">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="52" width="78" height="44"/>
  </objectgroup>
 </tile>
 <tile id="18005" type="mie/drum_tower" x="89" y="295" width="56" height="76">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="56" width="54" height="20"/>
  </objectgroup>
 </tile>
 <tile id="18006" type="mie/wedded_rocks" x="146" y="295" width="132" height="72">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
 </tile>
 <tile id="18007" type="mie/banner_ninja" x="279" y="295" width="23" height="50">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="46" width="4" height="4"/>
  </objectgroup>
 </tile>
 <tile id="18008" type="mie/well" x="0" y="392" width="36" height="44">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="32" width="34" height="12"/>
  </objectgroup>
 </tile>
 <tile id="18009" type="mie/ford" x="37" y="392" width="112" height="44">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="0" width="112" height="44"/>
  </objectgroup>
 </tile>
 <tile id="18010" type="mie/board_iga" x="150" y="392" width="84" height="40">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="36" width="68" height="4"/>
  </objectgroup>
 </tile>
 <tile id="18011" type="mie/diver_whites" x="235" y="392" width="56" height="40">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="36" width="5" height="4"/>
   <object id="2" type="solid" x="51" y="36" width="5" height="4"/>
  </objectgroup>
 </tile>
 <tile id="18012" type="mie/road_lantern" x="292" y="392" width="16" height="38">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="34" width="10" height="4"/>
  </objectgroup>
 </tile>
 <tile id="18013" type="mie/thatch" x="0" y="437" width="272" height="36">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
 </tile>
 <tile id="18014" type="mie/weapon_board" x="273" y="437" width="40" height="28">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
 </tile>
 <tile id="18015" type="mie/pearl_table" x="0" y="474" width="52" height="26">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="16" width="50" height="10"/>
  </objectgroup>
 </tile>
 <tile id="18016" type="mie/watching_rock" x="53" y="474" width="24" height="22">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="15" width="22" height="7"/>
  </objectgroup>
 </tile>
 <tile id="18017" type="mie/river_steps" x="78" y="474" width="112" height="20">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="0" width="112" height="20"/>
  </objectgroup>
 </tile>
 <tile id="18018" type="mie/reed_pipe_0" x="191" y="474" width="18" height="18">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="18018" duration="600"/>
   <frame tileid="18019" duration="600"/>
  </animation>
 </tile>
 <tile id="18019" type="mie/reed_pipe_1" x="210" y="474" width="18" height="18">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="18019" duration="600"/>
   <frame tileid="18018" duration="600"/>
  </animation>
 </tile>
 <tile id="18020" type="mie/diver_0" x="229" y="474" width="34" height="18">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="18020" duration="700"/>
   <frame tileid="18022" duration="700"/>
  </animation>
 </tile>
 <tile id="18021" type="mie/diver_feet_0" x="264" y="474" width="22" height="18">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="18021" duration="400"/>
   <frame tileid="18023" duration="400"/>
  </animation>
 </tile>
 <tile id="18022" type="mie/diver_1" x="287" y="474" width="34" height="18">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="18022" duration="700"/>
   <frame tileid="18020" duration="700"/>
  </animation>
 </tile>
 <tile id="18023" type="mie/diver_feet_1" x="0" y="501" width="22" height="18">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="18023" duration="400"/>
   <frame tileid="18021" duration="400"/>
  </animation>
 </tile>
 <tile id="18024" type="mie/floating_light_0" x="23" y="501" width="14" height="16">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="18024" duration="800"/>
   <frame tileid="18025" duration="800"/>
  </animation>
 </tile>
 <tile id="18025" type="mie/floating_light_1" x="38" y="501" width="14" height="16">
  <image source="../../Sprites/mie.png" width="330" height="519"/>
  <animation>
   <frame tileid="18025" duration="800"/>
   <frame tileid="18024" duration="800"/>
  </animation>
 </tile>
 <tile id="19000" type="nara/mountain_hall" x="0" y="300" width="176" height="118">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="14" y="68" width="148" height="50"/>
  </objectgroup>
 </tile>
 <tile id="19001" type="nara/blossom_hills" x="0" y="419" width="320" height="84">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
 </tile>
 <tile id="19002" type="nara/blossom_hills_other" x="0" y="504" width="320" height="84">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
 </tile>
 <tile id="19003" type="nara/ropeway" x="0" y="589" width="72" height="84">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="68" width="70" height="16"/>
  </objectgroup>
 </tile>
 <tile id="19004" type="nara/buddha" x="73" y="589" width="56" height="64">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="48" width="48" height="16"/>
  </objectgroup>
 </tile>
 <tile id="19005" type="nara/cherry_buds" x="130" y="589" width="56" height="62">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
 </tile>
 <tile id="19006" type="nara/drawing_wall" x="0" y="674" width="144" height="56">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="46" width="142" height="10"/>
  </objectgroup>
 </tile>
 <tile id="19007" type="nara/lawn_board" x="145" y="674" width="60" height="46">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="5" y="42" width="50" height="4"/>
  </objectgroup>
 </tile>
 <tile id="19008" type="nara/board_nara" x="206" y="674" width="84" height="40">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="36" width="68" height="4"/>
  </objectgroup>
 </tile>
 <tile id="19009" type="nara/raked_rock" x="0" y="731" width="64" height="36">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="18" y="18" width="30" height="10"/>
  </objectgroup>
 </tile>
 <tile id="19010" type="nara/banner_cherry" x="65" y="731" width="23" height="34">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="30" width="4" height="4"/>
  </objectgroup>
 </tile>
 <tile id="19011" type="nara/guest_roof" x="89" y="731" width="208" height="30">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
 </tile>
 <tile id="19012" type="nara/calendar" x="298" y="731" width="22" height="28">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
 </tile>
 <tile id="19013" type="nara/picnic" x="0" y="768" width="48" height="26">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
 </tile>
 <tile id="19014" type="nara/wooden_fish" x="49" y="768" width="20" height="16">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="11" width="18" height="5"/>
  </objectgroup>
 </tile>
 <tile id="19015" type="nara/terrace_wall" x="0" y="795" width="32" height="34">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="2" width="32" height="30"/>
  </objectgroup>
 </tile>
 <tile id="19016" type="nara/terrace_wall_other" x="33" y="795" width="32" height="34">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="2" width="32" height="30"/>
  </objectgroup>
 </tile>
 <tile id="19017" type="nara/terrace_wall_ivy" x="66" y="795" width="32" height="34">
  <image source="../../Sprites/nara.png" width="320" height="829"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="2" width="32" height="30"/>
  </objectgroup>
 </tile>
 <tile id="26000" type="shimane/stone_torii" x="0" y="233" width="84" height="80">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="12" y="74" width="12" height="6"/>
   <object id="2" type="solid" x="60" y="74" width="12" height="6"/>
  </objectgroup>
 </tile>
 <tile id="26001" type="shimane/candle_rock" x="85" y="233" width="30" height="72">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26002" type="shimane/rock_arch" x="116" y="233" width="96" height="60">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26003" type="shimane/sun_path_0" x="213" y="233" width="64" height="56">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <animation>
   <frame tileid="26003" duration="400"/>
   <frame tileid="26004" duration="400"/>
   <frame tileid="26005" duration="400"/>
  </animation>
 </tile>
 <tile id="26004" type="shimane/sun_path_1" x="0" y="314" width="64" height="56">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <animation>
   <frame tileid="26004" duration="400"/>
   <frame tileid="26005" duration="400"/>
   <frame tileid="26003" duration="400"/>
  </animation>
 </tile>
 <tile id="26005" type="shimane/sun_path_2" x="65" y="314" width="64" height="56">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <animation>
   <frame tileid="26005" duration="400"/>
   <frame tileid="26003" duration="400"/>
   <frame tileid="26004" duration="400"/>
  </animation>
 </tile>
 <tile id="26006" type="shimane/mine_beam" x="130" y="314" width="48" height="50">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26007" type="shimane/evening_sky" x="0" y="371" width="320" height="44">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26008" type="shimane/evening_sun" x="0" y="416" width="320" height="44">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26010" type="shimane/board_matsue" x="66" y="461" width="84" height="40">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="8" y="36" width="68" height="4"/>
  </objectgroup>
 </tile>
 <tile id="26011" type="shimane/pine_islet" x="151" y="461" width="84" height="36">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26012" type="shimane/god_old_0" x="236" y="461" width="20" height="28">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="23" width="14" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26012" duration="600"/>
   <frame tileid="26013" duration="600"/>
  </animation>
 </tile>
 <tile id="26013" type="shimane/god_old_1" x="257" y="461" width="20" height="28">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="23" width="14" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26013" duration="600"/>
   <frame tileid="26012" duration="600"/>
  </animation>
 </tile>
 <tile id="26014" type="shimane/god_sea_0" x="278" y="461" width="20" height="28">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="23" width="14" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26014" duration="600"/>
   <frame tileid="26015" duration="600"/>
  </animation>
 </tile>
 <tile id="26015" type="shimane/god_sea_1" x="299" y="461" width="20" height="28">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="23" width="14" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26015" duration="600"/>
   <frame tileid="26014" duration="600"/>
  </animation>
 </tile>
 <tile id="26016" type="shimane/god_rice_0" x="0" y="506" width="20" height="28">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="23" width="14" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26016" duration="600"/>
   <frame tileid="26017" duration="600"/>
  </animation>
 </tile>
 <tile id="26017" type="shimane/god_rice_1" x="21" y="506" width="20" height="28">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="23" width="14" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26017" duration="600"/>
   <frame tileid="26016" duration="600"/>
  </animation>
 </tile>
 <tile id="26018" type="shimane/god_thunder_0" x="42" y="506" width="20" height="28">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="23" width="14" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26018" duration="600"/>
   <frame tileid="26019" duration="600"/>
  </animation>
 </tile>
 <tile id="26019" type="shimane/god_thunder_1" x="63" y="506" width="20" height="28">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="23" width="14" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26019" duration="600"/>
   <frame tileid="26018" duration="600"/>
  </animation>
 </tile>
 <tile id="26020" type="shimane/house_roof" x="0" y="535" width="240" height="26">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26022" type="shimane/silver_0" x="276" y="535" width="22" height="20">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="15" width="20" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26022" duration="700"/>
   <frame tileid="26023" duration="700"/>
  </animation>
 </tile>
 <tile id="26023" type="shimane/silver_1" x="0" y="562" width="22" height="20">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="15" width="20" height="5"/>
  </objectgroup>
  <animation>
   <frame tileid="26023" duration="700"/>
   <frame tileid="26022" duration="700"/>
  </animation>
 </tile>
 <tile id="26024" type="shimane/pickaxe" x="23" y="562" width="16" height="20">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26025" type="shimane/stone_hare" x="40" y="562" width="12" height="16">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="12" width="10" height="4"/>
  </objectgroup>
 </tile>
 <tile id="26026" type="shimane/mine_rails" x="53" y="562" width="16" height="16">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26027" type="shimane/ore_heap" x="70" y="562" width="30" height="14">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="8" width="28" height="6"/>
  </objectgroup>
 </tile>
 <tile id="26028" type="shimane/trough" x="101" y="562" width="34" height="13">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="8" width="32" height="5"/>
  </objectgroup>
 </tile>
 <tile id="26029" type="shimane/shoe_row" x="136" y="562" width="36" height="9">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26030" type="shimane/god_notes" x="173" y="562" width="10" height="7">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26032" type="shimane/coast_east" x="0" y="583" width="130" height="260">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26033" type="shimane/coast_south" x="0" y="844" width="312" height="114">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26034" type="shimane/sea_stack" x="0" y="959" width="48" height="52">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26035" type="shimane/reef" x="49" y="959" width="38" height="24">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
 </tile>
 <tile id="26036" type="shimane/surf_0" x="88" y="959" width="32" height="10">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <animation>
   <frame tileid="26036" duration="450"/>
   <frame tileid="26037" duration="450"/>
   <frame tileid="26038" duration="450"/>
  </animation>
 </tile>
 <tile id="26037" type="shimane/surf_1" x="121" y="959" width="32" height="10">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <animation>
   <frame tileid="26037" duration="450"/>
   <frame tileid="26038" duration="450"/>
   <frame tileid="26036" duration="450"/>
  </animation>
 </tile>
 <tile id="26038" type="shimane/surf_2" x="154" y="959" width="32" height="10">
  <image source="../../Sprites/shimane.png" width="320" height="1011"/>
  <animation>
   <frame tileid="26038" duration="450"/>
   <frame tileid="26036" duration="450"/>
   <frame tileid="26037" duration="450"/>
  </animation>
 </tile>
 <tile id="30000" type="tottori/inn" x="0" y="219" width="128" height="100">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="48" width="116" height="52"/>
  </objectgroup>
 </tile>
 <tile id="30001" type="tottori/red_storehouse" x="129" y="219" width="88" height="95">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="49" width="74" height="46"/>
  </objectgroup>
 </tile>
 <tile id="30002" type="tottori/red_storehouse_small" x="218" y="219" width="68" height="93">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="47" width="56" height="46"/>
  </objectgroup>
 </tile>
 <tile id="30003" type="tottori/clinic" x="0" y="320" width="96" height="86">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="7" y="40" width="82" height="46"/>
  </objectgroup>
 </tile>
 <tile id="30004" type="tottori/barn" x="97" y="320" width="96" height="80">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="40" width="84" height="40"/>
  </objectgroup>
 </tile>
 <tile id="30005" type="tottori/mountain" x="0" y="407" width="320" height="76">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30006" type="tottori/mountain_sky" x="0" y="484" width="320" height="76">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30007" type="tottori/cliff_temple" x="0" y="561" width="96" height="76">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="26" width="94" height="50"/>
  </objectgroup>
 </tile>
 <tile id="30008" type="tottori/great_dune" x="0" y="638" width="300" height="64">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30009" type="tottori/camel_tent" x="0" y="703" width="88" height="62">
  <properties>
   <property name="shadow" value="large"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="6" y="48" width="76" height="14"/>
  </objectgroup>
 </tile>
 <tile id="30010" type="tottori/pear_stall" x="89" y="703" width="76" height="62">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="32" width="72" height="30"/>
  </objectgroup>
 </tile>
 <tile id="30011" type="tottori/sand_castle" x="211" y="703" width="56" height="54">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="42" width="54" height="12"/>
  </objectgroup>
 </tile>
 <tile id="30012" type="tottori/pear_trellis" x="0" y="766" width="96" height="50">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="3" y="46" width="6" height="4"/>
   <object id="2" type="solid" x="45" y="46" width="6" height="4"/>
   <object id="3" type="solid" x="87" y="46" width="6" height="4"/>
  </objectgroup>
 </tile>
 <tile id="30013" type="tottori/banner_spring" x="97" y="766" width="23" height="50">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="46" width="4" height="4"/>
  </objectgroup>
 </tile>
 <tile id="30014" type="tottori/step_ladder" x="150" y="766" width="20" height="34">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="30" width="18" height="4"/>
  </objectgroup>
 </tile>
 <tile id="30015" type="tottori/small_dune" x="171" y="766" width="120" height="28">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30016" type="tottori/mail_cart" x="292" y="766" width="30" height="22">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="16" width="28" height="6"/>
  </objectgroup>
 </tile>
 <tile id="30017" type="tottori/hay_roll" x="0" y="817" width="26" height="22">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="24" height="8"/>
  </objectgroup>
 </tile>
 <tile id="30018" type="tottori/stone_frog" x="27" y="817" width="22" height="22">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="16" width="20" height="6"/>
  </objectgroup>
 </tile>
 <tile id="30019" type="tottori/pear_crate" x="50" y="817" width="22" height="16">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="11" width="20" height="5"/>
  </objectgroup>
 </tile>
 <tile id="30020" type="tottori/wind_ripples" x="0" y="857" width="48" height="14">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30021" type="tottori/tracks" x="49" y="857" width="48" height="10">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30023" type="tottori/dune_grass" x="117" y="857" width="11" height="6">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30024" type="tottori/buried_shoe" x="129" y="857" width="10" height="6">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30025" type="tottori/slab_bridge" x="121" y="766" width="28" height="42">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="deck" x="0" y="0" width="28" height="42"/>
  </objectgroup>
 </tile>
 <tile id="30026" type="tottori/high_sky" x="0" y="840" width="320" height="16">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30027" type="tottori/slide_track" x="166" y="703" width="44" height="54">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30028" type="tottori/silo" x="0" y="872" width="32" height="76">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="60" width="30" height="16"/>
  </objectgroup>
 </tile>
 <tile id="30029" type="tottori/oasis" x="33" y="872" width="104" height="62">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30030" type="tottori/paraglider" x="138" y="872" width="44" height="42">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30031" type="tottori/ripple_field" x="183" y="872" width="104" height="38">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30032" type="tottori/long_dune" x="0" y="949" width="150" height="36">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30033" type="tottori/cow_spotted" x="151" y="949" width="47" height="33">
  <properties>
   <property name="shadow" value="medium"/>
  </properties>
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="4" y="25" width="31" height="8"/>
  </objectgroup>
 </tile>
 <tile id="30034" type="tottori/soft_ice" x="199" y="949" width="16" height="32">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="28" width="12" height="4"/>
  </objectgroup>
 </tile>
 <tile id="30035" type="tottori/beech_wood" x="216" y="949" width="64" height="30">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30036" type="tottori/sand_boards" x="281" y="949" width="28" height="24">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="20" width="26" height="4"/>
  </objectgroup>
 </tile>
 <tile id="30037" type="tottori/silver_grass" x="0" y="986" width="24" height="21">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30038" type="tottori/sand_fence" x="25" y="986" width="34" height="18">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="1" y="14" width="32" height="4"/>
  </objectgroup>
 </tile>
 <tile id="30039" type="tottori/flowers_white" x="60" y="986" width="30" height="16">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30040" type="tottori/flowers_red" x="91" y="986" width="30" height="16">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30041" type="tottori/flowers_blue" x="122" y="986" width="30" height="16">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30042" type="tottori/flowers_yellow" x="153" y="986" width="30" height="16">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30043" type="tottori/rail_fence" x="184" y="986" width="16" height="16">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="10" width="16" height="6"/>
  </objectgroup>
 </tile>
 <tile id="30044" type="tottori/beach_grass" x="201" y="986" width="24" height="14">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30045" type="tottori/driftwood" x="226" y="986" width="34" height="13">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="2" y="9" width="30" height="4"/>
  </objectgroup>
 </tile>
 <tile id="30046" type="tottori/meadow_grass" x="261" y="986" width="26" height="10">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
 </tile>
 <tile id="30047" type="tottori/mail_shelf_fallen" x="218" y="313" width="76" height="67">
  <image source="../../Sprites/tottori.png" width="325" height="1007"/>
  <objectgroup draworder="index">
   <object id="1" type="solid" x="0" y="57" width="76" height="10"/>
  </objectgroup>
 </tile>
</tileset>
