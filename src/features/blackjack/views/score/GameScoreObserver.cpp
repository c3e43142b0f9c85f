#include "features/blackjack/views/score/GameScoreObserver.hpp"

namespace Features::BlackJack {

void GameScoreObserver::Initialize() {
    engine::SceneObject& scorePoint = *_sceneService->GameSceneComponentsProvider().ScorePoint;
    _eventScorePointPos = scorePoint.GetTransform().LocalPosition();
    SetDefaultPointBarPosition();
    // Standing on the point, it moves with it.
    _runtimeService->GameScoreView() = _environmentFactory->SpawnBlackJackScoreBar(scorePoint);
}

void GameScoreObserver::MoveTo(engine::Vector3 place) {
    if (const auto& scorePoint = _sceneService->GameSceneComponentsProvider().ScorePoint)
        scorePoint->GetTransform().SetLocalPosition(place);
}

}
