using Trailvex.Client.UI;

namespace Trailvex.Client.Events;

/// <summary>The story of the daily tasks; unread paragraphs are bold.</summary>
public class DailyTaskStoryElementListHandler : ListHandler, ILayout<DailyTaskStoryElementListHandler>
{
    public static Element Layout(DailyTaskStoryElementListHandler v) => v.FillWith<DailyTaskStoryElementListItem>(Ui.Column().Gap(8));

    public void CreateOrUpdateFromPool(string title, string body, bool read)
    {
        var row = (DailyTaskStoryElementListItem)CreateOrUpdateFromPool();
        row.titleText.SceneObject.SetActive(title.Length > 0);
        (row.titleText.Text, row.bodyText.Text) = read ? (title, body) : ($"<b>{title}</b>", $"<b>{body}</b>");
    }

    /// <summary>Adds a row with the texts of an existing one.</summary>
    public void CreateOrUpdateFromPool(DailyTaskStoryElementListItem storyElement, bool read) =>
        CreateOrUpdateFromPool(storyElement.titleText.Text, storyElement.bodyText.Text, read);
}
