using MVVM;
using Tools;
using UITools;

// What goes with the lesson of the nearest container above.

public sealed class AnimationTriggerOnLessonChanged : ContainerAnimationTrigger<LessonData>;
