using Tools;

namespace InputSystemTools;

/// <summary>What the player's input controls, such as a character on foot or a boat. Console commands refer to it by its asset name.</summary>
public sealed class InputType : DataAsset;

public sealed class InputTypeArrayHolder : StaticDataHolder<InputType[]>;

/// <summary>The current <see cref="InputType"/>; null until it is first set.</summary>
public sealed class ReactiveInputTypeVariable : ReactiveVariable<InputType?>;
