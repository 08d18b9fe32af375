namespace Tools;

/// <summary>The language that the player has chosen.</summary>
public sealed class LanguageOptions : LazySingleton<LanguageOptions>
{
    /// <summary>The key of the language; null until one is chosen at the first start.</summary>
    public readonly StringOption Language = new("GameLanguagePref", null);

    /// <summary>Emits on each change, but not for the initial value.</summary>
    public Observable<Unit> OnLanguageChanged => Language.Property.Skip(1).AsUnitObservable();
}

public static partial class Extensions
{
    /// <summary>The language that the player has chosen, or the default one.</summary>
    public static Language GetCurrentLanguage(this LanguageList list) =>
        list.GetLanguage(LanguageOptions.Instance.Language.Value, getDefaultIfNotFound: true)!;

    /// <summary>Repeats the latest value a frame after each change of language, so that its texts are read again.</summary>
    public static Observable<T> AgainInNewLanguage<T>(this Observable<T> values) =>
        values.CombineLatest(LanguageOptions.Instance.OnLanguageChanged.DelayFrames(1).Prepend(Unit.Default), static (value, _) => value);
}
