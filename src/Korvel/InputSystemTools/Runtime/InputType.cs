using Tools;

namespace InputSystemTools;

/// <summary>Something that the player's controls can lead: a person on foot, a boat. Its name is its name for the console.</summary>
public sealed class InputType : DataAsset;

public sealed class InputTypeArrayHolder : StaticDataHolder<InputType[]>;

/// <summary>What the player's controls lead now; none until somebody sets it.</summary>
public sealed class ReactiveInputTypeVariable : ReactiveVariable<InputType?>;
