namespace Trailvex.Client.UI;

/// <summary>The ids of a theme's text styles.</summary>
public enum EFigmaTypographies
{
    none = 0,
    header2 = 1,
    header1 = 2,
    subheader1 = 3,
    subheader2 = 4,
    header3 = 5,
    jumboP = 6,
    mediumCopy = 7,
    smallCopy = 8,
    largeCopy = 9,
    subheader3 = 10,
    bodyTextItalic = 11,
}
