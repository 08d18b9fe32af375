using Tools;

namespace MicroMessage;

/// <summary>The content of one toast. Without a text colour it has that of its template.</summary>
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

/// <summary>Holds the model of the toast on its object; null until it is first shown.</summary>
public sealed class MicroMessageModelDataContainer : ReactivePropertyDataContainer<MicroMessageModel?>;
