#pragma once

#include "engine/scene/SceneObject.hpp"

namespace Ui {

// The badge that calls for attention.
class NotifyViewMonoComponent final : public engine::Component {
public:
    void SetViewEnabled(bool isEnabled) { _notifyButton->SetActive(isEnabled); }

private:
    engine::Ref<engine::SceneObject> _notifyButton;
    BOOST_DESCRIBE_CLASS(NotifyViewMonoComponent, (), (), (), (_notifyButton))
};

}
