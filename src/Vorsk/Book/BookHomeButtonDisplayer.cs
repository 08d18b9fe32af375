using UIFlow;
using UITools;

/// <summary>Shows the button to the book's home page while another page is open, except in a lesson.</summary>
public sealed class BookHomeButtonDisplayer : WidgetWithContent
{
    [Authored] private UIScreen _homeScreen = null!;
    [Authored] private UIScreen _lessonScreen = null!;

    protected override void OnCreated() => Observable
        .CombineLatest(_homeScreen.IsVisible, _homeScreen.IsInStack, _lessonScreen.IsInStack,
            static (isSeen, isOpen, isInLesson) => isOpen && !isSeen && !isInLesson)
        .Subscribe(Show)
        .AddTo(this);
}
