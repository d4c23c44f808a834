namespace Velmora;

/// <summary>What players are shown: the city at the very beginning, the other places on their first visit.</summary>
public enum E_TutorialType { None, main, vip, research_lab, battle }
