using Tools;

namespace InputSystemTools;

/// <summary>The <see cref="PlayerInput"/> of the current scene; null before the first scene.</summary>
public sealed class PlayerInputVariable : RuntimeVariable<PlayerInput?>;
