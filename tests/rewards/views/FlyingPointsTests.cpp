/*
 * Flies tournament points from the effects canvas to a button and checks where they land and how
 * the button's icon reacts. Two doubles stand in for the tournament: a service that hands out the
 * button, and the button, which names its icon as the target. The test runs the frames itself and
 * looks at the icon's scale after each one.
 */
#include "engine/templates/Templates.hpp"
#include "features/blackjack/IResourceViewForEffectsComponent.hpp"
#include "features/competitions/ITournamentRuntimeDataService.hpp"
#include "rewards/items/RewardItemChestAnimationsMonoComponentPoints.hpp"
#include "support/WholeGame.hpp"

using namespace engine;

namespace {

// The tournament's button, with its icon.
class ButtonDouble final : public Foundation::Actor,
                           public Features::BlackJack::IResourceViewForEffectsComponent {
public:
    // The icon is the target, so it alone swells while the button keeps its size.
    SceneObject& Target() const override { return *Holder().Child("Icon"); }
    void Play() override {}
    void ForcePlay() override {}
};

class TournamentDouble final : public Object, public Features::Competitions::ITournamentRuntimeDataService {
public:
    Ref<Foundation::Actor>& TournamentButton() override { return Button; }
    Ref<Foundation::Actor> Button;
};

class FlyingPoints : public WholeGame {};

TEST_F(FlyingPoints, LandOnTheButtonAndPumpItsIconOnce) {
    ASSERT_TRUE(RunTo(Boot::GlobalState::LoadBlackJackState));
    Scope& scope = Game->Running().GetScope();
    World& world = Game->Running().GetWorld();
    SceneObject& button = world.CreateRect("Button", world.Root());
    // Away from the origin, so that a flight to a position left at zero is noticed.
    button.GetTransform().SetPosition({3, 2, 0});
    Transform& icon = world.CreateRect("Icon", button).GetTransform();
    // The service has to know the button before the flight asks for it.
    scope.Bind<TournamentDouble, Features::Competitions::ITournamentRuntimeDataService>();
    scope.Get<TournamentDouble>().Button = button.AddComponent<ButtonDouble>();

    SceneObject& place = Get<Presentation::IEffectsCanvas>().UIRoot();
    auto& points = TemplateHandle("rewards/items/FlyingTournamentPoints")
                       .Instantiate<Rewards::RewardItemChestAnimationsMonoComponentTournamentPoints>(place);
    points.SetText(1234567);
    EXPECT_EQ(points.GetInChildren<Text>()->GetText(), "1 234 567");
    points.Init(); // in the frame in which they were made, as after a raid
    points.InitializeCallbackAttract();
    points.PlayResourceIconAnimation();
    const Task<> flight = points.PlayFlyingToPanelEffects({});
    int pumps = 0;
    bool isSwollen = false;
    for (int frame = 0; frame < 200; ++frame) {
        Game->Running().Loop().RunFrame();
        // Only the step up across 1.15 counts, so scales of 1, 1.2, 1.2 and 1 make one pump, not
        // two.
        const bool wasSwollen = std::exchange(isSwollen, icon.LocalScale().x > 1.15f);
        pumps += isSwollen && !wasSwollen;
    }
    const Vector3 landing = place.GetInChildren<ParticleAttractor>()->GetTransform().Position();
    // Depth is left out of the distance.
    EXPECT_LT((landing - icon.Position()).XY().Length(), 0.01f);
    EXPECT_TRUE(flight.IsFinished());
    EXPECT_EQ(pumps, 1);
    EXPECT_EQ(icon.LocalScale(), Vector3::One());
    EXPECT_EQ(button.GetTransform().LocalScale(), Vector3::One());
}

}
