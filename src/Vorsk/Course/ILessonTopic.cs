/// <summary>What an exercise of a lesson is about, for example a word.</summary>
public interface ILessonTopic;
