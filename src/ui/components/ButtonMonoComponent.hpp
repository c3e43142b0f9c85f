#pragma once

#include "engine/ui/Button.hpp"

namespace Ui {

class ButtonMonoComponent final : public engine::Component {
public:
    engine::Ref<engine::Button> Button;
    void OnDestroyed() override {
        if (Button)
            Button->Clicked.Clear();
    }

private:
    BOOST_DESCRIBE_CLASS(ButtonMonoComponent, (), (Button), (), ())
};

}
