using Tools;

namespace MicroMessage;

/// <summary>What one toast says. Without a colour its text is invisible.</summary>
public sealed record MicroMessageModel(
    string Text = "",
    Color TextColor = default,
    GameSound? Sound = null,
    GameSound? SecondarySound = null,
    Sprite? Image = null,
    bool ShowParticle = false,
    Color ParticleColor = default,
    float DurationSec = 1,
    bool ShowAtMousePosition = false);

/// <summary>Holds what the toast on its object shows; none before it is shown for the first time.</summary>
public sealed class MicroMessageModelDataContainer : ReactivePropertyDataContainer<MicroMessageModel?>;
