#pragma once

#include "engine/scene/SceneObject.hpp"
#include "features/collections/ICollectableRuntimeDataService.hpp"
#include "rewards/views/IRewardEntity.hpp"

namespace Rewards {

// Shows a card of the running collection on its reward's view.
class CardRewardViewEntity final : public engine::Object, public IRewardEntity {
public:
    explicit CardRewardViewEntity(engine::SceneObject& gameObject) : _gameObject(gameObject) {}
    void Initialize(SharedReward cardReward) override;
    void Dispose() override { _gameObject = nullptr; }

private:
    engine::Ref<engine::SceneObject> _gameObject;
    engine::Inject<Features::Collections::ICollectableRuntimeDataService> _collectableRuntime;
};

}
