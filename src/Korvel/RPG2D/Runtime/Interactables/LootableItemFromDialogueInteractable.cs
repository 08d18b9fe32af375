using Dialogue;
using Inventory;
using Tools;

namespace RPG2D;

/// <summary>An item that the player picks up when its dialogue ends on a given node.</summary>
public sealed class LootableItemFromDialogueInteractable : BaseInteractable
{
    [Authored] private DialogueNodeData _lootItemDialogueNodeTrigger = null!;
    /// <summary>The node on which the last dialogue ended.</summary>
    [Authored] private ReactiveDialogueNodeDataHolder _lastDialogueNode = null!;
    [Authored] private GameColor _interactionColor = null!;
    /// <summary>The object that disappears once the item is picked up.</summary>
    [Authored] private SceneObject _root = null!;
    [Authored] private bool _hideAfterLoot = true;
    [Authored] private Optional<GameText> _overrideName;

    private readonly SerialDisposable _disposable = new();
    private ItemLooter _looter = null!;
    private IDialogueSelector? _dialogueSelector;
    private SpriteRenderer? _renderer;

    public ItemData Item => _looter.Item;

    public override Sprite? Image => _renderer?.Sprite;

    public override Color Color => _interactionColor.Color;

    public override Observable<Unit> InteractionAction(Interactor interactor)
    {
        var node = _dialogueSelector?.GetDialogue();
        _disposable.Disposable = _lastDialogueNode.Property
            .Skip(1)
            .Where(ended => ended == _lootItemDialogueNodeTrigger)
            .Take(1)
            .Subscribe(_ => LootAction());
        var dialogue = DialogueManager.Instance.StartInteractiveDialogueObservable(node, Image, GetObjectName());
        // Unsubscribe afterwards: later dialogues about other items may end on the same node.
        dialogue.Take(1).Subscribe(static _ => { }, _ => _disposable.Disposable = null).AddTo(this);
        return dialogue;
    }

    public void LootAction()
    {
        _looter.Loot();
        if (_hideAfterLoot)
            _root.SetActive(false);
    }

    public GameText GetObjectName() => _overrideName.Or(Item.Name);

    protected override void OnCreated()
    {
        _disposable.AddTo(this);
        _looter = this.Get<ItemLooter>()!;
        _dialogueSelector = this.Get<IDialogueSelector>();
        _renderer = this.GetAbove<SpriteRenderer>();
    }
}
