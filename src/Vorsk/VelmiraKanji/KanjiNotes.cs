using Japanese;
using Tools;

namespace VelmiraKanji;

/// <summary>What a card shows. Notes of one word have its key; intruders have <see cref="VelmiraKanjiConstants.GarbageKey"/>.</summary>
public interface IKanjiNote : IKey
{
    /// <summary>True when this note may be dropped on the other.</summary>
    bool IsMatching(IKanjiNote other);
}

public static class VelmiraKanjiConstants
{
    public const string GarbageKey = "garbage";
}

/// <summary>An empty slot on the board.</summary>
public sealed record EmptyNote : IKanjiNote
{
    public string Key => "";

    public bool IsMatching(IKanjiNote other) => true;
}

/// <summary>The bin.</summary>
public sealed record Garbage : IKanjiNote
{
    public string Key => VelmiraKanjiConstants.GarbageKey;

    public bool IsMatching(IKanjiNote other) => other.IsIntruder();
}

/// <summary>One aspect of a word: its spelling, reading, meaning or picture. An intruder matches only the bin.</summary>
public abstract record SingleKanjiNote(string Key, string Reading) : IKanjiNote, IReading
{
    public bool IsMatching(IKanjiNote other) => this.IsIntruder() ? other is Garbage : other.Key == Key;
}

public sealed record ReadingKanjiNote(string Key, string Text) : SingleKanjiNote(Key, Text), IText;

public sealed record MeaningKanjiNote(string Key, string Text, string Reading) : SingleKanjiNote(Key, Reading), IText;

public sealed record ImageKanjiNote(string Key, Sprite? Image, string Reading) : SingleKanjiNote(Key, Reading), IImage;

public sealed record WordKanjiNote(string Key, string Text, string Reading) : SingleKanjiNote(Key, Reading), IText;

/// <summary>Notes of one word on top of each other, the lowest first. Stacks nest.</summary>
public sealed record StackedKanjiNote(IKanjiNote[] KanjiNotes) : IKanjiNote, IText, IImage, IReading
{
    public string Key => KanjiNotes[0].Key;

    public string? Text => (KanjiNotes[^1] as IText)?.Text;

    public Sprite? Image => (KanjiNotes[^1] as IImage)?.Image;

    public string Reading => KanjiNotes.OfType<IReading>().FirstOrDefault()?.Reading ?? "";

    public bool IsMatching(IKanjiNote other) => Array.Exists(KanjiNotes, note => note.IsMatching(other));
}

public static class KanjiNoteExtensions
{
    public static bool IsIntruder(this IKanjiNote note) => note.Key == VelmiraKanjiConstants.GarbageKey;

    public static int GetNumberOfNotes(this IKanjiNote note) => note is StackedKanjiNote stack ? stack.KanjiNotes.Sum(GetNumberOfNotes) : 1;

    /// <summary>The visible note of a stack.</summary>
    public static IKanjiNote GetTop(this IKanjiNote note) => note is StackedKanjiNote stack ? stack.KanjiNotes[^1].GetTop() : note;
}
