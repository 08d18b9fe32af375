using System.Text.RegularExpressions;
using Japanese;

namespace Tools.Voices;

/// <summary>All lines to synthesize, collected from the game's tables.</summary>
internal static partial class Script
{
    public static List<Line> Read(Dictionary<string, Voice> voices)
    {
        var dictionaries = Assets.Load<JapaneseWordsDictionaries>("Dictionary/All");
        var lines = new Dictionary<string, Line>();
        var speakers = FindSpeakers();
        foreach (var kana in JapaneseConstants.GetAllKana())
            Add(KanaAudioUtils.GetKanaAudioPath(new Kana(kana)), "kana", [Alone(new Piece(kana, kana))]);

        foreach (var word in Assets.Load<JapaneseWordDictionary>("Text/Words").GetValues())
            if (word.ConjugableEntry == null)
                Add(word.GetAudioPath(), "word", Alternatives(word.Word.Word, word.Word.Reading));
        foreach (var forms in (string[])["Dictionary/VerbForms", "Dictionary/AdjectiveForms"])
            foreach (var form in Assets.Load<ConjugatedEntriesDictionaryVariable>(forms).Values)
                Add($"{form.AudioFolder}/{form.AudioKey}", "word", Alternatives(form.Word, form.Reading));
        foreach (var name in Assets.Load<GameTextDictionaryVariable>("Text/Names").Values.Cast<NPCNameModel>())
            Add(AudioPaths.NPCNameFd + name.Key, "word", [new Piece(name.Word, name.Reading)]);

        foreach (var row in Rows("sentences"))
            Add(AudioPaths.SentencesFd + row["Key"], "sentence", Sentence(row["sentence"]));
        foreach (var row in Rows("japanese_texts"))
            if (row["Index"] != "0")
                Add(AudioPaths.JapaneseTextsFd + row["Index"], speakers.GetValueOrDefault(row["Key"], "sentence"), Sentence(row["Content"]));
        return [.. lines.Values];

        void Add(string clip, string speaker, Piece[] pieces) =>
            lines.TryAdd(clip.Replace('\\', '/'), new Line(clip.Replace('\\', '/'), voices.GetValueOrDefault(speaker, voices["sentence"]), pieces));

        Piece[] Sentence(string markup) =>
            [.. new JapaneseSentence(markup).GetBlocks().Where(static block => !block.IsParasite).Select(Block)];

        Piece Block(JapaneseSentenceBlock block)
        {
            var written = block.ToString();
            return block.GetJapaneseWord(dictionaries, useCache: false) is { } word && word.Word == written
                ? Piece.Of(written, word.Reading)
                : new Piece(written, written);
        }
    }

    /// <summary>Who says each Japanese line of the story first, by the line's key.</summary>
    private static Dictionary<string, string> FindSpeakers()
    {
        var nodes = Directory.GetFiles(Path.Combine(Assets.Root, "Story", "Script"), "*.txt")
            .SelectMany(File.ReadLines)
            .Where(static line => line.StartsWith("node ", StringComparison.Ordinal))
            .Select(static line => line.Split(' '))
            .ToDictionary(static words => words[1], static words => words[2]);
        var speakers = new Dictionary<string, string>();
        foreach (var row in File.ReadLines(Path.Combine(Assets.Root, "Tables", "story.tsv")))
            if (nodes.TryGetValue(row.Split('/')[0], out var speaker))
                foreach (Match line in JapaneseLine().Matches(row))
                    speakers.TryAdd(line.Groups[1].Value, speaker);
        return speakers;
    }

    /// <summary>Words that share an entry are spoken one after the other.</summary>
    private static Piece[] Alternatives(string written, string reading)
    {
        var words = written.Split('/').Zip(reading.Split('/'), static (word, kana) => Alone(Piece.Of(word, kana)));
        return [.. words.SelectMany(static word => new[] { word, new Piece("、", "、") }).SkipLast(1)];
    }

    /// <summary>Lengthens a lone vowel or ん, which the synthesis would cut off.</summary>
    private static Piece Alone(Piece piece)
    {
        var drawled = piece.Spoken switch
        {
            "ん" or "ン" => "んんー",
            "を" or "ヲ" => "おー",
            var spoken when spoken.GetRomanji().Length == 1 => spoken + "ー",
            _ => null,
        };
        return drawled == null ? piece : new Piece(drawled, drawled);
    }

    private static IEnumerable<Dictionary<string, string>> Rows(string table)
    {
        var rows = File.ReadLines(Path.Combine(Assets.Root, "Tables", table + ".tsv")).Select(static row => row.Split('\t')).ToArray();
        return rows.Skip(1).Select(row => rows[0].Select((column, i) => (column, cell: i < row.Length ? row[i] : "")).ToDictionary());
    }

    /// <summary>A tag inside a text, or the last cell of a row.</summary>
    [GeneratedRegex(@"(?:<japaneseText=|\t)(\w+)(?:>|$)")]
    private static partial Regex JapaneseLine();
}
