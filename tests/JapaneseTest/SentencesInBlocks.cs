/*
 * Tests the data behind an exercise in which blocks are moved between a pending area and a result
 * line. The constructor subscribes to the events of the line and writes each as a short text into
 * _events, so a test can compare their exact order. Each test calls Init with its own sentence
 * before it moves blocks. Find and Move let it name blocks by their text, while the line itself
 * works with indexes.
 */
namespace Tests.JapaneseTestTests;

/// <summary>The shared behaviour of sentence-ordering exercises.</summary>
public sealed class SentencesInBlocks : GameTest
{
    private readonly AnswerByBlocksDataContainer _line = new();
    private readonly List<string> _events = [];

    public SentencesInBlocks()
    {
        _line.OnInitDone.Subscribe(_ => _events.Add("begin"));
        _line.OnAllBlocksMovedToResult.Subscribe(isCorrect => _events.Add($"full {isCorrect}"));
        _line.OnCompleted.Subscribe(end => _events.Add($"end {end.IsCorrect}"));
        _line.OnBlockMoved.Subscribe(move => _events.Add($"{_line.GetBlock(move.BlockIndex)} {(move.IsFromPending ? "to" : "from")} {move.ResultIndex}"));
    }

    [Fact]
    public void Blocks_take_the_first_free_place_and_a_full_line_is_judged_by_its_text()
    {
        // A bar separates blocks, $ fixes one in its place and * marks one that doesn't belong.
        // Six of the seven belong in the result; five can be moved, as 魚 and 。 already stand
        // there.
        _line.Init(new("猫|が|$魚|を|見る|。|*犬"));
        Assert.Equal((6, 5), (_line.GetNBlocks(isResult: true), _line.GetNBlocks(isResult: false)));
        Assert.Equal("魚。", _line.GetCurrentAnswer());

        Move("猫", "犬", "を", "犬", "が", "見る");
        // を skips place 2, held by 魚. When 犬 leaves place 1, が takes it. The judgement comes
        // before the move that fills the line.
        Assert.Equal(["begin", "猫 to 0", "犬 to 1", "を to 3", "犬 from 1", "が to 1", "full True", "見る to 4"], _events);
        Assert.Equal(AnswerByBlocksDataContainer.NoBlockIndex, _line.GetPendingIndex(Find("魚")));

        _events.Clear();
        Move("が", "犬");
        Assert.Equal(["が from 1", "full False", "犬 to 1"], _events);
        Move("が");
        // A full line has no place for が: it is judged again and the move reports -1.
        Assert.Equal(["full False", "が to -1"], _events[3..]);

        _events.Clear();
        _line.ResetBlocks();
        Assert.Equal("魚。", _line.GetCurrentAnswer());
        // Four blocks go back, then the line begins anew.
        Assert.Equal((5, "begin"), (_events.Count, _events[^1]));
    }

    [Fact]
    public void Equal_blocks_stand_for_each_other()
    {
        _line.Init(new("犬|と|猫|と"));
        // The last of the two equal blocks, placed first here; Find later returns the other one.
        var second = Enumerable.Range(0, 4).Last(i => _line.GetBlock(i)!.ToString() == "と");
        _line.MoveBlock(Find("犬"));
        _line.MoveBlock(second);
        _line.MoveBlock(Find("猫"));
        _line.MoveBlock(Find("と"));
        Assert.Contains("full True", _events);
        // A full, correct line doesn't complete itself; that takes the manual call.
        Assert.DoesNotContain("end True", _events);
        _line.TriggerCompleteManually();
        Assert.Equal("end True", _events[^1]);
    }

    [Fact]
    public void Where_nothing_moves_nothing_is_judged()
    {
        Assert.False(_line.AreAllBlocksInResult());
        _line.Init(new("$はい|。"));
        Assert.True(_line.AreAllBlocksInResult());
        // Only fixed blocks, so a reset moves nothing and merely begins again.
        _line.ResetBlocks();
        Assert.Equal(["begin", "begin"], _events);
    }

    /// <summary>
    /// Returns the first match and stops there, so the 99 is never reached if the text exists.
    /// </summary>
    private int Find(string text) => Enumerable.Range(0, 99).First(i => _line.GetBlock(i)!.ToString() == text);

    private void Move(params string[] blocks)
    {
        foreach (var block in blocks)
            _line.MoveBlock(Find(block));
    }
}
