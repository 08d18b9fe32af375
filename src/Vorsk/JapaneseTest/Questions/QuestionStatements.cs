using Tools;

public sealed record AudioQuestionStatement(AudioClip? Audio) : IQuestion, IAudio;

public sealed record AudioWithHintQuestionStatement(AudioClip? Audio, string Hint) : IQuestion, IHint, IAudio;

public sealed record ImageQuestionStatement(Sprite? Image) : IQuestion, IImage;

public sealed record TextQuestionStatement(string Text) : IQuestion, IText;

/// <summary>A text with a second line, such as a sentence from which the word is missing.</summary>
public sealed record TextQuestionWithHintStatement(string Text, string Hint) : IQuestion, IText, IHint;
