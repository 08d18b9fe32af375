using Tools;

namespace Dialogue;

/// <summary>Holds the answer that the views on its object and its children show.</summary>
public sealed class DialogueAnswerDataContainer : ReactivePropertyDataContainer<DialogueAnswer?>;
