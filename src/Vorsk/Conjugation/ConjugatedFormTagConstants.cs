/// <summary>The tags of the conjugated forms that code refers to.</summary>
public static class ConjugatedFormTagConstants
{
    public static string GetDictionaryFormTag() => "z";

    public static string GetPresentPoliteAffirmativeTag(bool isVerb) => isVerb ? "bv" : "ba";

    public static string GetDictionaryFormAudioTag() => "z";

    public static string PresentPoliteNegativeAudioTag(bool isVerb) => isVerb ? "cv" : "ca";

    /// <summary>
    /// For です the result is "z", so its polite present plays the same clip as its dictionary form,
    /// and isVerb is ignored. Otherwise it is "bv" or "ba".
    /// </summary>
    public static string GetPresentPoliteAffirmativeAudioTag(bool isVerb, bool isDesu) =>
        isDesu ? GetDictionaryFormAudioTag() : GetPresentPoliteAffirmativeTag(isVerb);
}
