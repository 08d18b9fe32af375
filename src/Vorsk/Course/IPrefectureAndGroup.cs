/// <summary>Content that belongs to one word group of one prefecture.</summary>
public interface IPrefectureAndGroup
{
    int Prefecture { get; }

    int Group { get; }

    /// <summary>A sort key in the order of play; no prefecture has a hundred groups.</summary>
    int GetProgressIndex() => Prefecture * 100 + Group;
}
