/*
 * Measures children by summing their sizes along the line and taking the largest across it.
 * Placing repeats this split: PlaceAcross sizes each child on its own, while PlaceAlong lets Share
 * fill the sizes array and then walks along it. Both rely on RectChildren and the children's
 * inputs from the measuring steps.
 */
namespace Trailvex.Engine;

/// <summary>
/// Puts its children in one line. Those with a flexible size along the line share what the others leave, equally if
/// their content allows; across the line a child takes its preferred size, or all there is when the group expands.
/// </summary>
public abstract class LineLayoutGroup : LayoutGroup
{
    private float spacing;
    private bool expandWidth, expandHeight;
    /// <summary>
    /// Reused between layouts and possibly longer than the child list, so only the first
    /// RectChildren.Count entries count. Inside Share, -1 marks a child whose size is still open.
    /// </summary>
    private float[] sizes = [];

    public float Spacing { get => spacing; set => Change(ref spacing, value); }

    /// <summary>Along the line: shares spare room among all children, not only the flexible ones. Across: stretches them.</summary>
    public bool ExpandWidth { get => expandWidth; set => Change(ref expandWidth, value); }

    /// <inheritdoc cref="ExpandWidth"/>
    public bool ExpandHeight { get => expandHeight; set => Change(ref expandHeight, value); }

    /// <summary>The axis of the line.</summary>
    private protected abstract int Line { get; }

    public override void CalculateLayoutInputHorizontal()
    {
        base.CalculateLayoutInputHorizontal();
        Measure(0);
    }

    public override void CalculateLayoutInputVertical() => Measure(1);
    public override void SetLayoutHorizontal() => Place(0);
    public override void SetLayoutVertical() => Place(1);

    /// <summary>
    /// Children with minimum and preferred sizes of 50/100 and 30/60 and a spacing of 10 need
    /// 90/170 along the line, but 50/100 across it, before padding.
    /// </summary>
    private void Measure(int axis)
    {
        float min = 0, preferred = 0;
        foreach (var child in RectChildren)
        {
            var input = child.Parts.Input(axis);
            if (axis == Line)
                (min, preferred) = (min + input.Min, preferred + input.Preferred);
            else
                (min, preferred) = (Math.Max(min, input.Min), Math.Max(preferred, input.Preferred));
        }
        var around = PaddingAlong(axis) + (axis == Line ? Gaps : 0);
        SetLayoutInputForAxis(min + around, preferred + around, -1, axis);
    }

    private void Place(int axis)
    {
        var room = Along(Transform.Size, axis) - PaddingAlong(axis);
        if (axis == Line)
            PlaceAlong(axis, room - Gaps);
        else
            PlaceAcross(axis, room);
    }

    private void PlaceAcross(int axis, float room)
    {
        var expand = axis == 0 ? expandWidth : expandHeight;
        foreach (var child in RectChildren)
        {
            var input = child.Parts.Input(axis);
            // A flexible size of 0 refuses stretching even when the group expands; a positive one
            // accepts it even when the group does not.
            var stretch = !child.Parts.HasOwnSize(axis) && input.CanStretch && (expand || input.Flexible > 0);
            // The minimum wins over the room: with room for 200, a preferred 300 and a minimum of
            // 250 give 250, and the child overflows.
            var size = stretch ? Math.Max(room, input.Min) : Math.Max(Math.Min(input.Preferred, room), input.Min);
            SetChildAlongAxis(child, axis, GetStartOffset(axis, size), size);
        }
    }

    private void PlaceAlong(int axis, float room)
    {
        // Grows at least twofold, so adding children one by one does not allocate each time.
        if (sizes.Length < RectChildren.Count)
            sizes = new float[Math.Max(RectChildren.Count, sizes.Length * 2)];
        var used = Share(axis, room);
        // Alignment has an effect only when the children leave room unused; otherwise the line
        // starts at the padding or overflows.
        var position = GetStartOffset(axis, used + Gaps);
        for (var i = 0; i < RectChildren.Count; i++)
        {
            SetChildAlongAxis(RectChildren[i], axis, position, sizes[i]);
            position += sizes[i] + spacing;
        }
    }

    /// <summary>Fills <see cref="sizes"/> and returns their sum.</summary>
    private float Share(int axis, float room)
    {
        var everyone = axis == 0 ? expandWidth : expandHeight;
        float fixedMin = 0, fixedPreferred = 0, flexibleMin = 0, flexiblePreferred = 0, shares = 0;
        foreach (var child in RectChildren)
        {
            var input = child.Parts.Input(axis);
            var share = ShareOf(input, everyone);
            if (share > 0)
                (flexibleMin, flexiblePreferred, shares) = (flexibleMin + input.Min, flexiblePreferred + input.Preferred, shares + share);
            else
                (fixedMin, fixedPreferred) = (fixedMin + input.Min, fixedPreferred + input.Preferred);
        }

        // When space is short, the flexible children shrink first, then all others proportionally.
        var left = room - fixedPreferred;
        // With room for 170, fixed children of 100 minimum and 200 preferred and a flexible
        // minimum of 20, squeeze is (170 - 20 - 100) / 100 = 0.5. The fixed children get 150 and
        // the flexible ones keep 20. The test for equal minimum and preferred sums avoids a
        // division by zero.
        var squeeze = left >= flexibleMin || fixedPreferred <= fixedMin
            ? 1 : Math.Clamp((room - flexibleMin - fixedMin) / (fixedPreferred - fixedMin), 0, 1);
        // If all flexible children can have their preferred sizes, those become the lower limits
        // below; otherwise the minimums do.
        var roomy = left >= flexiblePreferred;
        for (var i = 0; i < RectChildren.Count; i++)
        {
            var input = RectChildren[i].Parts.Input(axis);
            sizes[i] = ShareOf(input, everyone) > 0 ? -1 : input.Min + (input.Preferred - input.Min) * squeeze;
        }

        // A child that needs more than its share gets what it needs, and the others divide the rest.
        for (var settled = false; !settled && shares > 0;)
        {
            settled = true;
            // With 300 left and three equal shares needing 150, 50 and 50, the unit is 100. The
            // first child takes 150, the unit drops to 75, and the other two get 75 each.
            var unit = Math.Max(0, left) / shares;
            for (var i = 0; i < RectChildren.Count; i++)
            {
                var input = RectChildren[i].Parts.Input(axis);
                var (share, need) = (ShareOf(input, everyone), roomy ? input.Preferred : input.Min);
                if (sizes[i] >= 0 || unit * share >= need)
                    continue;
                // Taking more than a fair share lowers the unit, so children already checked may
                // no longer be covered and another round is needed. Each such round fixes at least
                // one child, so the loop ends.
                sizes[i] = need;
                (left, shares, settled) = (left - need, shares - share, false);
                // Subtracting fractional shares can leave a tiny remainder, which counts as nobody
                // left to share.
                if (shares <= 0.0001f)
                    break;
                unit = Math.Max(0, left) / shares;
            }
        }
        var sum = 0f;
        for (var i = 0; i < RectChildren.Count; i++)
        {
            // Children still open divide what is left in proportion to their shares.
            if (sizes[i] < 0)
                sizes[i] = Math.Max(0, left) / Math.Max(shares, 0.0001f) * ShareOf(RectChildren[i].Parts.Input(axis), everyone);
            sum += sizes[i];
        }
        return sum;
    }

    /// <summary>
    /// When everyone shares, an unset flexible size of -1 counts as 1, while 0 stays 0 and 2 stays
    /// 2. Otherwise an unset size gives 0.
    /// </summary>
    private static float ShareOf(LayoutInput input, bool everyone) => input.Flexible < 0 && everyone ? 1 : Math.Max(0, input.Flexible);

    /// <summary>
    /// Three children have two gaps; an empty line has none rather than a negative one.
    /// </summary>
    private float Gaps => spacing * Math.Max(0, RectChildren.Count - 1);
}
