namespace Trailvex.Engine;

/// <summary>A layout controller that sets the size of its own object, before the children are placed in it.</summary>
internal interface ISelfController : ILayoutController;
