#pragma once

#include "boot/camera/ICameraService.hpp"
#include "boot/modes/SceneService.hpp"
#include "engine/ui/Canvas.hpp"
#include "features/plinko/board/PlinkoBallCollisionDetector.hpp"
#include "features/plinko/board/PlinkoBoostBonusMonoComponent.hpp"
#include "features/plinko/board/PlinkoBucketRewardMonoComponent.hpp"
#include "features/plinko/board/PlinkoElevatorBonusMonoComponent.hpp"
#include "features/plinko/board/PlinkoFactory.hpp"
#include "features/plinko/board/PlinkoTargetViewMonoComponent.hpp"
#include "presentation/components/SceneFit.hpp"

namespace Features::Plinko {

// The board, which stands at the foot of every screen.
class PlinkoSceneGameComponentsProvider final : public Boot::GameSceneComponentsProvider {
public:
    // Puts up what the layout's markers name, each on its place.
    void PlaceElements();
    // From left to right.
    const std::vector<engine::Ref<PlinkoTargetViewMonoComponent>>& Targets() const { return _targets; }
    const std::vector<engine::Ref<PlinkoBucketRewardMonoComponent>>& Buckets() const { return _buckets; }
    PlinkoElevatorBonusMonoComponent& Bonus() const { return *_bonus; }

    // A ball at this drop button.
    PlinkoBallCollisionDetector& CreateBall(int target);
    // The one in play, or none.
    const engine::Ref<PlinkoBallCollisionDetector>& Ball() const { return _ball; }
    // The same without anything that would come of it.
    engine::SceneObject& PlaceBall(int target);
    // Lets it land at once. Returns the seconds that it would have taken.
    float FinishFall(const PlinkoBallMotion& ball);

    // They rise from what the ball has hit.
    void ShowTickets(int count, const engine::Transform& place);
    // The board rises to its place and lights up, and its pins pop in row by row.
    engine::Task<> PlayPlinkoOpen(engine::CancellationToken token);
    // For a ball in the best bucket and for a new stage.
    engine::Task<> PlayWinCelebrationEffects(engine::CancellationToken token);

    void OnCreated() override { _backdrop->SetCamera(_cameraService->MainCamera()); }
    void OnStarted() override;
    void OnUpdate() override;

private:
    // Gives the best bucket its gold, the first one of equals.
    void RankBuckets();
    engine::Vector3 PlaceOnBoard(const engine::Transform& element) const;
    void PopPinsIn();
    void FlashLights(int times);

    engine::Ref<engine::Canvas> _backdrop;
    engine::Ref<engine::Transform> _view; // all that keeps together
    engine::Ref<engine::Transform> _body;
    engine::Ref<engine::PhysicsWorld> _board;
    engine::Ref<engine::SpriteRenderer> _boardLights;
    engine::Ref<engine::SceneObject> _celebration;
    std::vector<engine::Ref<PlinkoTargetViewMonoComponent>> _targets;
    std::vector<engine::Ref<PlinkoBucketRewardMonoComponent>> _buckets;
    engine::Ref<PlinkoElevatorBonusMonoComponent> _bonus;
    engine::TemplateHandle _ticketsTemplate;
    engine::Ref<PlinkoBallCollisionDetector> _ball;
    Presentation::SceneFit _fit;
    engine::Inject<PlinkoFactory> _factory;
    engine::Inject<Boot::ICameraService> _cameraService;
    engine::Subscription _bonusLights;
    engine::Inject<PlinkoDataService> _dataService;
    engine::Inject<PlinkoRound> _round;

    BOOST_DESCRIBE_CLASS(PlinkoSceneGameComponentsProvider, (), (), (),
                         (_backdrop, _view, _body, _board, _boardLights, _celebration, _ticketsTemplate))
};

}
