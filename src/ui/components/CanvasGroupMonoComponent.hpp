#pragma once

#include "engine/reflection/Reflection.hpp"
#include "engine/scene/Component.hpp"
#include "engine/ui/CanvasGroup.hpp"

namespace Ui {

class CanvasGroupMonoComponent final : public engine::Component {
public:
    engine::Ref<engine::CanvasGroup> CanvasGroup;

private:
    BOOST_DESCRIBE_CLASS(CanvasGroupMonoComponent, (), (CanvasGroup), (), ())
};

}
