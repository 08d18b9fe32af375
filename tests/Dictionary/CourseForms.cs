/*
 * Rebuilds the kana of every conjugated form from the dictionary form and compares it with the
 * tables, then checks that the romaji in the forms' names type real endings. The type of an entry
 * picks one of four rule sets, and each returns a dictionary from form tag to expected reading.
 * Differences are collected by Expect, so a test must finish with ShowFaults or they would go
 * unnoticed.
 */
using Japanese;

namespace Tests.DictionaryTests;

/// <summary>Each form in the tables is what the rules of the language make of the word. Some verbs have no "Let's ...".</summary>
public sealed class CourseForms : CourseTest
{
    [Fact]
    public void Follow_from_the_dictionary_form()
    {
        foreach (var (table, letter) in new[] { ("verbs", "Verbs"), ("adjectives", "Adjectives") })
        {
            var words = Assets.Load<ConjugableDictionaryVariable>("Dictionary/" + letter);
            foreach (var row in TableOf(table).Rows)
            {
                var entry = words.Get(row.Key)!;
                // Readings are compared instead of spellings, because the rules below work on kana
                // endings. "z" is the dictionary form from which the others are made.
                var forms = entry.ConjugatedFormsDict.ToDictionary(form => form.Key.Tag, form => form.Value.Reading);
                var reading = forms["z"];
                var expected = entry.Type.Key switch
                {
                    "verb" => Verb(reading, row["Category"]),
                    "desu" => Desu(),
                    "iAdj" => IAdjective(reading),
                    _ => NaAdjective(reading),
                };
                // The union covers both sides: a form that is missing and one that should not
                // exist both compare a reading with null. The one difference let through is an
                // absent "gv".
                foreach (var tag in expected.Keys.Union(forms.Keys))
                    Expect(forms.GetValueOrDefault(tag) == expected.GetValueOrDefault(tag) || tag == "gv" && !forms.ContainsKey(tag),
                        $"{row.Key}{tag} reads {forms.GetValueOrDefault(tag)}, not {expected.GetValueOrDefault(tag)}");
                // A row that no word points to would be dead data.
                Expect(Words.GetValues().Any(word => word.ConjugationKey == row.Key), $"{row.Key}: no word uses it");
                Expect(entry.ConjugatedFormsDict.Keys.All(form => form.HasTooltip(entry.Type, entry.Category)), $"{row.Key}: a form is not explained");
            }
        }

        ShowFaults();
    }

    /// <summary>"Plain past (-ta)": the romaji in the name of a form, when typed, write the end of at least one of its words.</summary>
    [Fact]
    public void Are_named_by_the_letters_that_type_their_endings()
    {
        // Gathers the readings of both tables under their form. A form without any word gives an
        // empty group, so its name is reported as a fault.
        var readings = new[] { "Verbs", "Adjectives" }
            .SelectMany(static table => Assets.Load<ConjugableDictionaryVariable>("Dictionary/" + table).GetValues<ConjugationDataEntry>())
            .SelectMany(static word => word.ConjugatedFormsDict)
            .ToLookup(static form => form.Key, static form => form.Value.Reading);
        foreach (var row in TableOf("forms").Rows)
            foreach (var name in new[] { row["Name_en"], row["Name_fr"] })
            {
                // "Plain past (-ta)" is cut after the last bracket to "-ta)", trimmed to "ta" and
                // typed as た. An n that is still a Latin letter after the conversion becomes ん.
                var typed = name[(name.LastIndexOf('(') + 1)..].Trim('-', ')').Replace(" ", "").ToHiragana().Replace('n', 'ん');
                // Names without a closing bracket, or with something in it that does not turn
                // wholly into kana, are passed over.
                if (name.EndsWith(')') && typed.All(static character => character.IsKana()))
                    Expect(readings[Assets.Load<ConjugationFormData>("Conjugation/Forms/" + row.Key)].Any(reading => reading.EndsWith(typed, StringComparison.Ordinal)),
                        $"{name}: no form ends in {typed}");
            }

        ShowFaults();
    }

    /// <summary>
    /// Builds the forms from three bases and the te ending. For のむ these are のみ, のま, のん and で,
    /// which give のみます, のまない, のんだ and のんで.
    /// </summary>
    private static Dictionary<string, string> Verb(string word, string kind)
    {
        var stem = word[..^1];
        // Ichidan verbs use the bare stem for all three bases. "suru" drops two kana, so べんきょうする
        // gives べんきょうし. The irregular bases ignore the word, as they are those of くる. Any other
        // category counts as godan.
        var (polite, plain, past, te) = kind switch
        {
            "ichidan" => (stem, stem, stem, "て"),
            "suru" => (word[..^2] + "し", word[..^2] + "し", word[..^2] + "し", "て"),
            "irregular verb" => ("き", "こ", "き", "て"),
            _ => Godan(stem, word[^1]),
        };
        // The rule for く would give いいて, but the language has いって.
        if (word == "いく")
            past = "いっ";
        // The rule would give あらない. With an empty base only ない is left, which is the real
        // negative.
        if (word == "ある")
            plain = "";
        // The past ending is voiced together with te: のんで goes with のんだ, and かいて with かいた.
        return new()
        {
            ["z"] = word,
            ["bv"] = polite + "ます",
            ["cv"] = polite + "ません",
            ["dv"] = plain + "ない",
            ["ev"] = plain + "ないです",
            ["fv"] = polite,
            ["gv"] = polite + "ましょう",
            ["hv"] = polite + "ました",
            ["iv"] = past + (te == "で" ? "だ" : "た"),
            ["jv"] = past + te,
        };
    }

    /// <summary>
    /// Each row packs the kana that replace the last one: first polite, second plain, third past,
    /// and the rest is the te ending. For かく the row きかいて gives かき, かか, かい and て.
    /// </summary>
    private static (string Polite, string Plain, string Past, string Te) Godan(string stem, char end)
    {
        // む has no case of its own and uses the last row, as would any ending that is not listed.
        var row = end switch
        {
            'う' => "いわって",
            'つ' => "ちたって",
            'る' => "りらって",
            'く' => "きかいて",
            'ぐ' => "ぎがいで",
            'す' => "しさして",
            'ぬ' => "になんで",
            'ぶ' => "びばんで",
            _ => "みまんで",
        };
        return (stem + row[0], stem + row[1], stem + row[2], row[3..]);
    }

    private static Dictionary<string, string> Desu() => new()
    {
        ["z"] = "です",
        ["bv"] = "です",
        ["av"] = "だ",
        ["cv"] = "ではありません",
        ["dv"] = "ではない",
        ["ev"] = "ではないです",
        ["kv"] = "じゃない",
        ["lv"] = "じゃないです",
        ["mv"] = "じゃありません",
        ["hv"] = "でした",
        ["iv"] = "だった",
        ["jv"] = "で",
    };

    private static Dictionary<string, string> IAdjective(string word)
    {
        // いい keeps its shape in the dictionary and polite forms, but the others are built on よ, as
        // in よくない.
        var stem = word == "いい" ? "よ" : word[..^1];
        return new()
        {
            ["z"] = word,
            ["ba"] = word + "です",
            ["ca"] = stem + "くありません",
            ["da"] = stem + "くない",
            ["ea"] = stem + "くないです",
            ["fa"] = stem + "く",
            ["ja"] = stem + "くて",
        };
    }

    /// <summary>
    /// The word itself does not change; every form is the word with an ending, or the word alone.
    /// </summary>
    private static Dictionary<string, string> NaAdjective(string word) => new()
    {
        ["z"] = word,
        ["na"] = word,
        ["aa"] = word + "だ",
        ["ba"] = word + "です",
        ["ca"] = word + "ではありません",
        ["da"] = word + "ではない",
        ["ea"] = word + "ではないです",
        ["fa"] = word + "に",
        ["ja"] = word + "で",
        ["ka"] = word + "じゃない",
        ["la"] = word + "じゃないです",
        ["ma"] = word + "じゃありません",
        ["qa"] = word + "な",
    };
}
