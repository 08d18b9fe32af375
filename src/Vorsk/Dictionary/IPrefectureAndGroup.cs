/// <summary>Something that has its place on the way through the prefectures and their word groups.</summary>
public interface IPrefectureAndGroup
{
    int Prefecture { get; }

    int Group { get; }

    /// <summary>Orders places and lessons as the player reaches them; no prefecture has a hundred groups.</summary>
    int GetProgressIndex() => Prefecture * 100 + Group;
}
