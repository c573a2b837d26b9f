namespace Trailvex.Engine;

/// <summary>A column, from top to bottom.</summary>
public class VerticalLayoutGroup : LineLayoutGroup
{
    private protected override int Line => 1;
}
