#pragma once

#include "engine/ui/Button.hpp"
#include "engine/ui/ToggleGroup.hpp"

namespace engine {

// A button that stays on until it is tapped again, or until another of its group is.
class Toggle final : public Button {
public:
    Event<bool> Changed;

    bool IsOn() const { return _isOn; }
    void SetOn(bool isOn);
    void SetOnSilently(bool isOn);

    void OnCreated() override { Show(); }

private:
    void OnTapped() override;
    void Show();

    bool _isOn = false;
    Ref<SceneObject> _onObject;  // shown while it is on
    Ref<SceneObject> _offObject; // shown while it is off
    Ref<ToggleGroup> _group;

    BOOST_DESCRIBE_CLASS(Toggle, (Button), (), (), (_isOn, _onObject, _offObject, _group))
};

}
