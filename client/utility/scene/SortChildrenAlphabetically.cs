/*
 * Reorders the direct children by name; equal names keep their order.
 */
namespace Trailvex.Client.Utility;

public class SortChildrenAlphabetically : Component
{
    public void Sort()
    {
        // Copied to an array first, since setting SiblingIndex changes what GetChild returns.
        var children = Enumerable.Range(0, Transform.ChildCount).Select(Transform.GetChild).OrderBy(child => child.Name).ToArray();
        for (var i = 0; i < children.Length; i++)
            children[i].SiblingIndex = i;
    }
}
