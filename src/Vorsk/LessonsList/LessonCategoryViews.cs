using TextTools;

/// <summary>A component that represents one lesson category.</summary>
public interface ILessonCategory
{
    LessonCategory Category { get; }
}

public interface IHasLessonCategory
{
    bool HasCategory(LessonCategory category);
}

/// <summary>Gives the image on its object the colour of the parent's category.</summary>
public sealed class LessonCategoryColorApplier : Component
{
    [Authored] private LessonCategoryDataLibrary _library = null!;

    protected override void OnStarted() => this.Get<Image>()!.Material = _library.GetColorMaterial(this.GetAbove<ILessonCategory>()!.Category);
}

public sealed class LessonCategoryTextView : BasicText
{
    [Authored] private LessonCategoryDataLibrary _library = null!;

    protected override void OnStarted() => SetText(_library.GetLabel(this.GetAbove<ILessonCategory>()!.Category) ?? "");
}
