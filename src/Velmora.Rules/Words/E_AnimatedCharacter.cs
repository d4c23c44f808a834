namespace Velmora;

/// <summary>Who stands beside lessons, offers and card tables. An offer names them by their number.</summary>
public enum E_AnimatedCharacter
{
    none, guyWithGoldenGun, ladyWithRedDress, guyWithCoat, guyWithArmyPants, ladyLatina, ladyJob, guyInSuit,
    collegeGirl, stripteaseGirl,
}
