using MVVM;
using Tools;
using UITools;

public sealed class AnimationTriggerOnLessonChanged : ContainerAnimationTrigger<LessonData>;
