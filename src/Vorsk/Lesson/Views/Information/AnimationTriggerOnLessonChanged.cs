/*
 * Binds the generic container trigger to LessonData; all behaviour is inherited.
 */
using MVVM;

public sealed class AnimationTriggerOnLessonChanged : ContainerAnimationTrigger<LessonData>;
