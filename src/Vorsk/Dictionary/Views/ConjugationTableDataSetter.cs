/*
 * Builds the conjugation table of the word held by a container above and rebuilds it whenever that
 * word changes. Forms are walked in display order; for each one, PlaceHeaders adds the category
 * headers that differ from the previous form's, then the row itself is placed and given its entry.
 * Headers, rows and spaces come from three pools of instances that are hidden and reused rather
 * than destroyed.
 */
using Tools;

/// <summary>Lays out all forms of the parent container's word under category headers. Hidden for a word without forms.</summary>
public sealed class ConjugationTableDataSetter : Component
{
    public const int DepthPaddingPerLevel = 25;
    public const int SpacePixel = 20;

    /// <summary>Deeper than any header, so that the next one gets a space before it.</summary>
    private const int DepthWithoutHeader = 100;

    [Authored] private Template _conjugationCategoryPrefab = null!;
    [Authored] private Template _conjugatedFormPrefab = null!;
    [Authored] private Template _spacePrefab = null!;

    /// <summary>
    /// An inactive instance in these pools is free for reuse; an active one already belongs to the
    /// current table.
    /// </summary>
    private readonly List<SceneObject> _instantiatedCategories = [];
    private readonly List<SceneObject> _instantiatedForms = [];
    private readonly List<SceneObject> _instantiatedSpaces = [];
    /// <summary>
    /// The sibling index of the next instance, shared by the three pools so that headers, rows and
    /// spaces interleave in the order they are placed.
    /// </summary>
    private int _position;

    public void SetData(ConjugableEntry conjugableEntry)
    {
        // Everything must be hidden before the first Place call, which takes only inactive
        // instances; otherwise rows of the former word would stay visible.
        foreach (var instance in _instantiatedCategories.Concat(_instantiatedForms).Concat(_instantiatedSpaces))
            instance.SetActive(false);

        _position = 0;
        // A last depth of -1 means that no header has been placed yet, which keeps a space from
        // opening the table.
        var (forms, lastHeaderDepth) = (conjugableEntry.ConjugatedFormsDict, -1);
        ConjugationFormCategory[] previous = [];
        foreach (var form in forms.Keys.OrderBy(static form => form.GetDisplayOrder()))
        {
            var depth = PlaceHeaders(form.Categories, previous, ref lastHeaderDepth);
            if (depth < 0)
                lastHeaderDepth = DepthWithoutHeader;
            // A form without a visible category has depth -1 and is placed at the left edge like
            // depth 0.
            Indent(Place(_instantiatedForms, _conjugatedFormPrefab), Math.Max(0, depth)).Get<ConjugatedEntryDataContainer>()!.SetValue(forms[form]);
            previous = form.Categories;
        }
    }

    protected override void OnStarted() => this.ListenAbove<DictionaryEntry>().Subscribe(OnDictionaryEntryChanged).AddTo(this);

    private void OnDictionaryEntryChanged(DictionaryEntry? entry)
    {
        // A null word or a word that can't be conjugated compares as false, so the table is hidden
        // and SetData gets only words with at least one form.
        var hasForms = entry?.ConjugableEntry?.ConjugatedFormsDict.Count > 0;
        Object.SetActive(hasForms);
        if (hasForms)
            SetData(entry!.ConjugableEntry!);
    }

    /// <summary>Adds the headers that the previous form did not have. Returns the depth of the innermost, -1 for none.</summary>
    private int PlaceHeaders(ConjugationFormCategory[] categories, ConjugationFormCategory[] previous, ref int lastHeaderDepth)
    {
        var depth = -1;
        for (var i = 0; i < categories.Length; i++)
        {
            // Hidden categories take no depth: with a hidden one first and two visible ones after
            // it, the visible ones get depths 0 and 1.
            if (!categories[i].IsVisible)
                continue;

            depth++;
            if (previous.ElementAtOrDefault(i) == categories[i])
                continue;

            // A space precedes top-level headers and those that step back out: after depth 2, a
            // header at depth 1 gets one, but depth 2 after depth 1 doesn't.
            if (lastHeaderDepth != -1 && (depth == 0 || lastHeaderDepth > depth))
                Place(_instantiatedSpaces, _spacePrefab).Get<LayoutItem>()!.PreferredHeight = SpacePixel;
            Indent(Place(_instantiatedCategories, _conjugationCategoryPrefab), depth).Get<ConjugationFormCategoryDataContainer>()!.SetValue(categories[i]);
            lastHeaderDepth = depth;
        }

        return depth;
    }

    /// <summary>Activates the first unused instance, or a new one, after those placed so far.</summary>
    private SceneObject Place(List<SceneObject> instances, Template template)
    {
        var instance = instances.Find(static unused => !unused.ActiveSelf);
        if (instance == null)
            instances.Add(instance = template.Copy(Object));
        instance.SetActive(true);
        instance.SiblingIndex = _position++;
        return instance;
    }

    private static SceneObject Indent(SceneObject instance, int depth)
    {
        // Only the first child moves, by 25 per level, so depth 2 starts at 50; the prefabs must
        // have their content in that child.
        instance.Children[0].Rect.SetLeft(depth * DepthPaddingPerLevel);
        return instance;
    }
}
