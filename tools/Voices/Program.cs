using System.Globalization;
using Tools.Voices;

// Lets the game's voices speak every word, form, sentence, line, name and kana of the tables into content/Audio.
// "tools/Voices/speak" gets the speech synthesis and runs this with it. Only what changed is spoken again; commit the clips
// with spoken.tsv. With "check", every clip is measured instead.
CultureInfo.CurrentCulture = CultureInfo.InvariantCulture;
if (args is ["check"])
    return Studio.Check() ? 0 : 1;
if (args is [var program, .. var arguments])
    return Studio.Record(program, arguments) ? 0 : 1;

Console.Error.WriteLine("Run tools/Voices/speak.");
return 1;
