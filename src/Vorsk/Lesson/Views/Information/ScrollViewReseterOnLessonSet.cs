/*
 * Applies the generic ContainerScrollReseter to LessonData, adding no behaviour of its own.
 */
using MVVM;

public sealed class ScrollViewReseterOnLessonSet : ContainerScrollReseter<LessonData>;
