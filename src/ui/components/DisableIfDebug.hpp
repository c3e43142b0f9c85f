#pragma once

#include "engine/scene/SceneObject.hpp"
#include "publisher/IPublisherSdk.hpp"

namespace Ui {

// Keeps what only testers may see from players.
class DisableIfDebug final : public engine::Component {
public:
    void OnStarted() override {
        Holder().SetActive(Publisher::GameDebugService::DebugEnabled(*_publisherSdk));
    }

private:
    engine::Inject<Publisher::IPublisherSdk> _publisherSdk;
};

}
