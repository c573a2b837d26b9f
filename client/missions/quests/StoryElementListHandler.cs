using Trailvex.Client.UI;

namespace Trailvex.Client.Missions;

/// <summary>The story of a quest line; unread paragraphs are bold.</summary>
public class StoryElementListHandler : ListHandler, ILayout<StoryElementListHandler>
{
    private ListItem? rowToScrollTo;

    public static Element Layout(StoryElementListHandler v) => v.FillWith<StoryElementListItem>(Ui.Column().Gap(12));

    public void CreateOrUpdateFromPool(QuestLineStoryElement storyElement, bool read) => CreateOrUpdateFromPool(storyElement.StoryText, read);

    public void CreateOrUpdateFromPool(string text, bool read) => ((StoryElementListItem)CreateOrUpdateFromPool()).Text.Text = read ? text : $"<b>{text}</b>";

    /// <summary>Scrolls to the end of the story, but not past the start of that row. Takes effect once the list is visible.</summary>
    public void ScrollTo(ListItem? row) => rowToScrollTo = row;

    protected override void LateUpdate()
    {
        if (rowToScrollTo is not { } row)
            return;
        rowToScrollTo = null;
        ScrollRectUtility.MakeVisible(AllEntries[^1].Transform);
        ScrollRectUtility.MakeVisible(row.Transform);
    }
}
