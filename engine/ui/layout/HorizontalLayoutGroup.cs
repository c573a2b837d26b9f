namespace Trailvex.Engine;

/// <summary>A row, from left to right.</summary>
public class HorizontalLayoutGroup : LineLayoutGroup
{
    private protected override int Line => 0;
}
