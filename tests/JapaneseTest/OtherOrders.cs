/*
 * Checks a list of sentences whose words could also stand in another correct order. For each row
 * the test looks up the sentence by its key and runs the same search twice: without fixed blocks
 * the other order must be possible, and with them it must not. CanBuild does the search by placing
 * blocks from left to right and going back when the text no longer matches.
 */
namespace Tests.JapaneseTestTests;

/// <summary>
/// Some sentences are as right in another order, which an exercise would count as wrong. Their fixed blocks leave no way to build it.
/// </summary>
public sealed class OtherOrders : QuestionTest
{
    /// <summary>The keys of the sentences, and the other order.</summary>
    private const string RightToo = """
        10 すみません、にほんはここですか。
        11 ポンベルはわたしです。
        27 わたしのはあのかばんです。
        36 トルベックさんのはあのくるまです。
        40 すしをわたしは食べます。
        54 ともだちの家はあれです。
        55 どこへバスは行きますか。
        65 高松へバスは行きます。
        66 ともだちの町はここです。
        68 海はあれですか。
        69 島へ船は行きます。
        72 どこへ今日は行きますか。
        78 うどんを昼は食べます。
        82 うどんの県は香川です。
        101 左はうどんの店です。
        123 北へあの電車は行きます。
        189 朝のここは寒いです。
        193 今、六時ちょうどです。
        207 お皿を今日は作りましょう。
        216 何を明日は作りましょうか。
        224 何を今日はしますか。
        239 魚のカレーを今日は作ります。
        267 熱いコーヒーを朝は飲みます。
        280 雨は水曜日でした。
        293 次は何時の電車ですか。
        305 何を晩ご飯は食べたいですか。
        329 五月は私の誕生日です。
        331 時間が今日はありますか。
        340 六月十五日は誕生日です。
        358 友達のお兄さんはあの人です。
        370 両親の家の近くは海です。
        390 赤い靴を妹は履いています。
        420 かばんの黒い男の人を見ましたか。
        448 白いシャツを父は着ています。
        450 青いスカートを姉は買いました。
        456 眼鏡を先生はかけています。
        464 緑は私の好きな色です。
        510 切符を並んで買う人がいます。
        529 二階は靴です。
        533 ピアノを姉は教えています。
        568 ニュースを見ましたか。雪は明日ですよ。
        583 大きい船をおじさんは持っています。
        585 お酒を父は飲みません。
        603 この漢字は何の意味ですか。
        625 先生の話を生徒は聞いています。
        643 子供がこの村には二人います。
        667 いいえ、違います。私のはそれです。
        686 日曜日は何の予定ですか。
        702 トルベックさんは広い心の人です。
        2006 うどんをあの犬は食べません。
        2007 お茶を猫は飲みません。
        2027 日曜日は今日じゃありません。
        2028 休みは昨日だった。
        9001 ハナはこんぴら犬のなまえです。
        """;

    [Fact]
    public void That_are_right_too_can_not_be_built()
    {
        foreach (var row in RightToo.Split('\n'))
        {
            // A row is a key and a text with one space between them, so the text itself must
            // contain no ASCII space.
            var (key, order) = (row.Split(' ')[0], row.Split(' ')[1]);
            var sentence = Array.Find(Sentences, sentence => sentence.Key == key)!.Sentence;
            // Guards the next check: a row with a typing error could never be built, and would
            // pass there without proving anything.
            Assert.True(CanBuild(order, sentence.WithoutFixedBlocks()), $"{row}: not from the blocks of {sentence}");
            Assert.False(CanBuild(order, sentence), row);
        }
    }

    /// <summary>Tries every free block in every free place.</summary>
    private static bool CanBuild(string text, JapaneseSentence sentence)
    {
        var blocks = sentence.GetBlocks();
        // Fixed blocks are left out of the free ones because they may stand only at their own
        // index.
        return Continue(text, Array.FindAll(blocks, static block => !block.IsFixed), place: 0);

        bool Continue(string rest, JapaneseSentenceBlock[] free, int place)
        {
            // With the places filled, the attempt succeeds only if no text is left over.
            if (place == blocks.Length)
                return rest.Length == 0;

            // A fixed place has one candidate, a free place has the blocks still unused. Just
            // those that begin the remaining text are followed.
            var fitting = (blocks[place].IsFixed ? [blocks[place]] : free).Where(block => rest.StartsWith(block.ToString(), StringComparison.Ordinal));
            // Any tries the next candidate when one leads nowhere, which matters if one block's
            // text begins another's. No candidates means false.
            return fitting.Any(block => Continue(rest[block.ToString().Length..], Array.FindAll(free, other => other != block), place + 1));
        }
    }
}
