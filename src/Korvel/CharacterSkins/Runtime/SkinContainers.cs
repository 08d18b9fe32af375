using Tools;

namespace CharacterSkins;

/// <summary>Holds the <see cref="CharacterSkin"/> that its child layers draw.</summary>
public sealed class CharacterSkinDataContainer : ReactivePropertyDataContainer<CharacterSkin?>;

public sealed class SkinElementDataContainer : ReactivePropertyDataContainer<SkinElementData?>;

/// <summary>Carries a <see cref="CharacterSkin"/> across scene loads.</summary>
public sealed class CharacterSkinRuntimeDataHolder : RuntimeVariable<CharacterSkin?>;
