/*
 * Collects the content of a toast in an immutable model and hands it over for display. Each setter
 * copies the builder's model with one value changed, stores the copy through With and returns the
 * same builder, so the setters chain in any order. The chain ends with Show, which adds the
 * duration and passes the builder itself to its displayer. The overload on a blueprint runs such a
 * chain from MicroMessageManager.
 */
using Tools;

namespace MicroMessage;

/// <summary>Builds a toast step by step, then shows it.</summary>
public sealed class MicroMessageBuilder(MicroMessageDisplayer displayer, MicroMessageBlueprint blueprint)
{
    public MicroMessageDisplayer Displayer { get; } = displayer;

    public MicroMessageBlueprint Blueprint { get; } = blueprint;

    /// <summary>
    /// Starts with the record's defaults, so a value that is never set keeps its default, such as 1
    /// second or no image. The displayer reads it when the toast appears, so changes made while the
    /// builder is queued still count.
    /// </summary>
    public MicroMessageModel Model { get; set; } = new();
}

public static class MicroMessageBuilderExtensions
{
    public static MicroMessageBuilder SetText(this MicroMessageBuilder builder, string text) =>
        builder.With(builder.Model with { Text = text });

    public static MicroMessageBuilder SetTextColor(this MicroMessageBuilder builder, Color color) =>
        builder.With(builder.Model with { TextColor = color });

    /// <summary>
    /// Has an effect only together with SetShowParticle(true), because the particle view ignores
    /// models without that flag.
    /// </summary>
    public static MicroMessageBuilder SetParticleColor(this MicroMessageBuilder builder, Color color) =>
        builder.With(builder.Model with { ParticleColor = color });

    public static MicroMessageBuilder SetShowParticle(this MicroMessageBuilder builder, bool showParticle) =>
        builder.With(builder.Model with { ShowParticle = showParticle });

    public static MicroMessageBuilder SetSound(this MicroMessageBuilder builder, GameSound? sound) =>
        builder.With(builder.Model with { Sound = sound });

    public static MicroMessageBuilder SetSecondarySound(this MicroMessageBuilder builder, GameSound? sound) =>
        builder.With(builder.Model with { SecondarySound = sound });

    public static MicroMessageBuilder SetImage(this MicroMessageBuilder builder, Sprite? image) =>
        builder.With(builder.Model with { Image = image });

    public static MicroMessageBuilder SetShowAtMousePosition(this MicroMessageBuilder builder, bool showAtMousePosition) =>
        builder.With(builder.Model with { ShowAtMousePosition = showAtMousePosition });

    /// <summary>Queues the toast to be shown for the given number of seconds.</summary>
    public static void Show(this MicroMessageBuilder builder, float durationSec) =>
        builder.Displayer.Show(builder.With(builder.Model with { DurationSec = durationSec }));

    /// <summary>Shows a toast that has only a text and perhaps a sound.</summary>
    public static void Show(this MicroMessageBlueprint blueprint, string text, Color color, float durationSec, GameSound? sound = null) =>
        MicroMessageManager.Instance.Create(blueprint).SetText(text).SetTextColor(color).SetSound(sound).Show(durationSec);

    private static MicroMessageBuilder With(this MicroMessageBuilder builder, MicroMessageModel model)
    {
        builder.Model = model;
        return builder;
    }
}
